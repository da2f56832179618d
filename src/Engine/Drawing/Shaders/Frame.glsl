// Stands before every shader: what the frame gives them all. Matrices apply to row vectors.
uniform mat4 world;
uniform mat4 viewProjection;
uniform vec3 eye;
// 1 where fog may lie, 0 on canvases.
uniform float air;
uniform vec3 sunDirection;
uniform vec3 sunColor;
uniform int lightCount;
uniform vec4 lightPlaces[4];
uniform vec4 lightColors[4];
uniform mat4 shadowMatrix;
uniform sampler2D shadowMap;
uniform vec2 shadowTexel;
uniform float shadowStrength;
uniform float time;

#ifdef VERTEX
layout(location = 0) in vec3 position;
layout(location = 1) in vec3 normal;
layout(location = 2) in vec2 uv;
layout(location = 3) in vec4 color;
invariant gl_Position;
#else
out vec4 pixel;
#endif
