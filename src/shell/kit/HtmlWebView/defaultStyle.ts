/**
 * The default CSS for HTML from the servers. `buildPage` replaces the colours "#1e1e1c" and
 * "#000000" with the theme's text colour, "#f5f5f5" with its light grey, and "#ff0000" with its
 * primary colour. The page's script marks the pictures in tables and flex boxes with `data-in-row`.
 */
export const defaultStyle = `<style>
body {
  color: #1e1e1c;
  font-family: "NeuzeitGro-Reg", sans-serif;
  font-size: 17px;
  line-height: 30px;
  margin: 0;
  padding: 0;
  text-align: left;
}
p { font-size: 17px; line-height: 30px; margin: 0 0 20px; text-align: left; }
span { display: block; font-size: 16px; text-align: left; }
ul { margin: 0; padding: 0 0 0 1em; }
li { font-size: 17px; line-height: 25px; margin: 0 0 10px 0.2em; }
h1, h2, h3, h4, h5, h6, ul, ol { text-align: left; }
h1, h3.p1 {
  color: #73c2ae;
  font-size: 20px;
  font-weight: bold;
  line-height: 30px;
  margin: 0 0 20px;
}
h2 { font-size: 18px; font-weight: bold; line-height: 30px; margin: 0 0 10px; }
h6, h6 strong, h6 b { font-size: 17px; line-height: 30px; margin: 0 0 20px; }
blockquote { border-left: 0; border-right: 0; margin: 0; padding: 0; }
blockquote h1, blockquote p, blockquote span { display: block; font-size: 17px; margin: 0; }
p span, h1 span, h2 span, h3 span, h4 span, h5 span, h6 span, li span, td span, th span {
  display: inline;
  font-size: inherit;
}
blockquote strong, blockquote b { font-size: 36px; font-style: italic; line-height: 50px; }
img:where(:not([data-in-row])) {
  display: block;
  height: auto;
  margin: 40px auto;
  width: min(990px, 100%);
}
.reward {
  display: block;
  font-size: 14px;
  line-height: 20px;
  margin: 0 auto;
  overflow: hidden;
  text-align: center;
  text-overflow: ellipsis;
}
.post-content__text { font-size: 17px; line-height: 30px; margin-bottom: 80px; }
.excerpt { font-weight: bold; margin: 10px 20px; }

.qel-web-blog-post-sponsor {
  align-items: center;
  border-bottom: 1px solid #f5f5f5;
  border-top: 1px solid #f5f5f5;
  display: flex;
  flex-direction: column;
  margin-bottom: 20px;
}
.qel-web-blog-post-sponsor img { height: 120px; margin: 0 0 20px; width: 219px; }
.qel-web-theme_blog-post-sponsor { color: #000000; font-size: 12px; margin-top: 20px; }

.et_pb_fullwidth_header_container, .et_pb_button_module_wrapper, .et_pb_promo, .et_pb_code {
  margin-left: auto;
  margin-right: auto;
  max-width: 740px;
  text-align: center;
}
.et_pb_text { margin-left: 5%; margin-right: 5%; width: 90%; }
iframe { border: 0; max-width: min(740px, 100%); width: 100%; }
.et_pb_video_box { height: 0; padding-bottom: 56.25%; padding-top: 25px; position: relative; }
.et_pb_video_box iframe, .et_pb_video_box video {
  height: 100%;
  left: 0;
  position: absolute;
  top: 0;
  width: 100%;
}
.et_pb_image_partner, .et_pb_partners { display: flex; justify-content: center; }
.et_pb_image_partner img, .et_pb_partners img { max-height: 120px; width: auto; }
.et_pb_section_1 { margin-top: 5rem; }
.et_pb_testimonial_description { margin: 0 auto; max-width: 80rem; text-align: center; }
.et_pb_chapo { display: none; }
</style>`
