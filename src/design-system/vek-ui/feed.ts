export * from './src/components/Feed'
