// Shows nothing, but has the driver take every texture that anything solid looks at: so each piece of a strip begins (BatchPainter.cs).
#ifdef VERTEX
void main() { gl_Position = vec4(0.0, 0.0, 0.0, 1.0); }
#endif

#ifdef FRAGMENT
uniform sampler2D ground;
uniform sampler2D paving;
uniform sampler2D sheet;
uniform sampler2D farSheet;
uniform sampler2D materials;
uniform sampler2DArray coats;

void main()
{
    vec2 at = gl_FragCoord.xy;
    paint = texture(heights, at) + texture(sleep, at) + texture(detail, at) + texture(ground, at) + texture(paving, at);
    form = texture(sheet, at) + texture(farSheet, at) + texture(materials, at) + texture(coats, vec3(at, 0.0));
}
#endif
