/*
 * Turns views and draw items into driver calls. Begin must come first: it binds the target, sets
 * the viewport, clears, and forgets what was remembered of program, textures and state. Draw,
 * DrawSky and Fill then go through Prepare, which sets clip, state, shader program and values
 * before the geometry is drawn. Driver copies of meshes, lists and textures hang on the Device of
 * the engine's objects, where the Of methods make and update them and Forget frees them. Fill
 * calls Begin itself, so it replaces the current view, and further draws go to its target.
 */
using System.Numerics;
using System.Runtime.InteropServices;
using Raylib_cs;
using Rectangle = System.Drawing.Rectangle;
using Size = System.Drawing.Size;

namespace Engine.Backend.Raylib;

/// <summary>Draws through the drawing library's thin layer over the graphics driver.</summary>
public sealed partial class RaylibGraphics(IWindow window) : IGraphics, IDisposable
{
    private const uint ReadFramebuffer = 0x8CA8, DrawFramebuffer = 0x8CA9;
    private const int DepthBuffer = 0x100, ColorBuffer = 0x4000;

    /// <summary>
    /// Keyed by shader source and the keyword bits left after masking; programs stay until Dispose.
    /// </summary>
    private readonly Dictionary<(ShaderSource, ulong), ShaderProgram> _programs = [];
    private readonly TextureUnits _textures = new();
    private readonly DeviceState _state = new();
    private readonly RaylibList _cover = FullCover();
    private readonly DrawList _sky = SkyShape.Make();
    /// <summary>
    /// Used again by each Fill. It clears nothing, since Fill draws over the whole target.
    /// </summary>
    private readonly View _picture = new() { Clear = ClearKind.Nothing };
    private View _view = new();
    private Matrix4x4 _viewProjection;
    /// <summary>
    /// Grows with each Begin, so a View object that is used again, such as _picture, still comes to
    /// SetView with a new number.
    /// </summary>
    private int _viewNumber;
    /// <summary>
    /// The program in use with this view's values set. Null makes the next Prepare call Use and
    /// SetView again.
    /// </summary>
    private ShaderProgram? _program;
    /// <summary>
    /// Mirrors the driver's scissor test, null when it is off. Whoever turns the test off directly
    /// must set this to null too, or Clip will skip a call that is needed.
    /// </summary>
    private Rectangle? _clip;
    private readonly EarlyStart _start = new();

    public string DeviceName { get; } = Driver.Renderer;

    public bool Supports(string shader) => ShaderSource.Find(shader).Known;

    public void Begin(View view)
    {
        DriverCopy.FreeLost();
        _view = view;
        _viewNumber++;
        _program = null;
        _textures.Reset();
        _state.Reset();

        var target = view.Target;
        // Textures have their first row at the top, the driver has it at the bottom.
        _state.Flipped = target != null;
        // With row vectors the scale acts after the projection, so a point at height 0.5 in clip
        // space goes to -0.5 and the picture lands with its top in row 0.
        _viewProjection = target != null ? view.ViewProjection * Matrix4x4.CreateScale(1, -1, 1) : view.ViewProjection;
        // Of may have to build the framebuffer, which ends with the window bound. It runs before
        // EnableFramebuffer, so the right binding stands at the end.
        if (target != null) Rlgl.EnableFramebuffer(RaylibTexture.Of(target).Framebuffer);
        else Rlgl.DisableFramebuffer();
        Rlgl.Viewport(0, 0, target.Live()?.Width ?? window.Width, target.Live()?.Height ?? window.Height);
        // The scissor test would also limit the clearing below, so it goes off first.
        Rlgl.DisableScissorTest();
        _clip = null;
        Clear(view);
    }

    public void Draw(in DrawItem item)
    {
        if (item.List != null)
        {
            var list = RaylibList.Of(item.List);
            Prepare(item, item.World);
            list.Bind();
            list.Draw(item.List.Commands[item.Part]);
            _start.Add(item.List.Commands[item.Part].IndexCount / 3);
            return;
        }

        var mesh = RaylibMesh.Of(item.Mesh!);
        // Posed vertices are one for each mesh vertex. Without indices the mesh is written out
        // corner by corner and the two would not match, so the unposed mesh is drawn instead.
        // Posed vertices get the identity as world, so they must be in world space already.
        var posed = item.Body is { Posed.Length: > 0 } && mesh.Indexed;
        Prepare(item, posed ? Matrix4x4.Identity : item.World);
        if (posed) RaylibBody.Bind(item.Body!, mesh);
        else mesh.Bind();
        mesh.Draw(item.Part);
        _start.Add(item.Mesh!.Triangles[item.Part].Length / 3);
    }

    public void DrawSky(Material material)
    {
        // The way from the eye through each corner of the picture.
        var turned = _viewProjection;
        // Moving points by the eye first cancels the eye's own place in the view, so the inverse
        // yields directions from the eye rather than places in the world.
        turned = Matrix4x4.CreateTranslation(_view.Eye) * turned;
        // A projection without an inverse, for example with a zero scale, gets no sky.
        if (!Matrix4x4.Invert(turned, out var toWorld)) return;
        // Only the view's first light can count, and only when it is directional: index 0 then,
        // else -1 for none.
        var lights = new LightPick((sbyte)(_view.Lights.Count > 0 && _view.Lights[0].Kind == LightKind.Directional ? 0 : -1), -1, -1, -1, -1);
        Draw(new DrawItem { Material = material, World = toWorld, Lights = lights, List = _sky });
    }

    public void Fill(Texture source, RenderTexture? target, Material material)
    {
        _picture.Target = target;
        _picture.ViewProjection = Matrix4x4.Identity;
        Begin(_picture);
        Cover(new DrawItem { Material = material, Texture = source, World = Matrix4x4.Identity, Lights = LightPick.None });
    }

    /// <summary>
    /// Copies the whole picture, stretched to the target's size. A shift moves it and fills the
    /// uncovered edges with mirrored copies. The target stays bound afterwards, so drawing
    /// elsewhere needs a new Begin.
    /// </summary>
    public void Copy(RenderTexture from, RenderTexture? to, Size shift = default)
    {
        Rlgl.DisableScissorTest();
        _clip = null;
        BindForCopy(from, to);
        // The window has its first row at the bottom.
        var (width, first, last) = to == null ? (window.Width, window.Height, 0) : (to.Width, 0, to.Height);
        if (shift.IsEmpty)
        {
            Lay(0, width, first, last);
            return;
        }

        // Up means growing rows in the window but shrinking rows in a texture.
        var up = to == null ? shift.Height : -shift.Height;
        var (left, right) = (shift.Width, shift.Width + width);
        (first, last) = (first + up, last + up);
        // These are the edges to mirror at, where the shift opens a gap. With width 100 and a
        // shift of 10 the picture covers 10 to 110 and side is 10, so its mirror runs from 10 to
        // -90 and fills 0 to 10. With -10 it covers -10 to 90, side is 90, and the mirror fills 90
        // to 100.
        var (side, end) = (shift.Width > 0 ? left : right, up > 0 ? Math.Min(first, last) : Math.Max(first, last));
        Lay(left, right, first, last);
        Lay(2 * side - left, 2 * side - right, first, last);
        Lay(left, right, 2 * end - first, 2 * end - last);
        Lay(2 * side - left, 2 * side - right, 2 * end - first, 2 * end - last);

        void Lay(int left, int right, int first, int last) =>
            Blit(0, 0, from.Width, from.Height, left, first, right, last, to == null ? ColorBuffer : ColorBuffer | DepthBuffer);
    }

    public void CopyDepth(RenderTexture from, RenderTexture to)
    {
        BindForCopy(from, to);
        Blit(0, 0, from.Width, from.Height, 0, 0, to.Width, to.Height, DepthBuffer);
    }

    public void Forget(Texture texture)
    {
        (texture.Device as RaylibTexture)?.Free();
        // An empty Device makes the next use build a new copy instead of drawing from freed driver
        // memory.
        texture.Device = null;
    }

    public void Forget(Mesh mesh)
    {
        (mesh.Device as RaylibMesh)?.Free();
        mesh.Device = null;
    }

    public void Forget(SkinnedMeshRenderer body)
    {
        (body.Device as RaylibBody)?.Free();
        body.Device = null;
    }

    public void Forget(DrawList list)
    {
        (list.Device as RaylibList)?.Free();
        list.Device = null;
    }

    public void Dispose()
    {
        foreach (var program in _programs.Values) program.Free();
        _programs.Clear();
        // Its draw list was dropped after loading, so the copy is freed directly, while _sky still
        // has its list. Textures and meshes belong to others, who pass them to Forget.
        _cover.Free();
        Forget(_sky);
    }

    /// <summary>The library's own binding leaves out a number.</summary>
    [LibraryImport("raylib", EntryPoint = "rlBlitFramebuffer")]
    private static partial void Blit(int fromX, int fromY, int fromWidth, int fromHeight, int toX, int toY, int toWidth, int toHeight, int buffers);

    /// <summary>Both are made ready before either is bound: a new texture takes the binding for itself.</summary>
    private static void BindForCopy(RenderTexture from, RenderTexture? to)
    {
        var (source, target) = (RaylibTexture.Of(from).Framebuffer, to == null ? 0 : RaylibTexture.Of(to).Framebuffer);
        Rlgl.BindFramebuffer(ReadFramebuffer, source);
        Rlgl.BindFramebuffer(DrawFramebuffer, target);
    }

    private static void Clear(View view)
    {
        if (view.Clear == ClearKind.Nothing) return;
        var color = view.Background.ToBytes();
        Rlgl.ClearColor((byte)color, (byte)(color >> 8), (byte)(color >> 16), (byte)(color >> 24));
        var depthOnly = view.Clear == ClearKind.Depth;
        // Driver.Clear takes no choice of buffers, so masking the colors is what keeps the
        // picture. The mask must be lifted again or later draws would leave no color.
        if (depthOnly) Rlgl.ColorMask(false, false, false, false);
        Driver.Clear();
        if (depthOnly) Rlgl.ColorMask(true, true, true, true);
    }

    private void Clip(Rectangle? pixels)
    {
        if (_clip == pixels) return;
        _clip = pixels;
        if (pixels is not { } area)
        {
            Rlgl.DisableScissorTest();
            return;
        }
        Rlgl.EnableScissorTest();
        var bottom = _view.Target.Live() is { } target ? target.Height - area.Bottom : area.Top;
        Rlgl.Scissor(area.Left, bottom, area.Width, area.Height);
    }

    private void Cover(in DrawItem item)
    {
        Prepare(item, item.World);
        _cover.Bind();
        _cover.Draw(new DrawCommand(0, 6));
    }

    /// <summary>Makes shader, state and values ready for an item.</summary>
    private void Prepare(in DrawItem item, in Matrix4x4 world)
    {
        Clip(item.Clip);
        var material = item.Material;
        // When Apply reports true the current program is not relied on any more, and is taken up
        // again below with its view values.
        if (_state.Apply(material)) _program = null;
        var program = ProgramOf(material, item.Texture, item.Keywords);
        // View values are set only when the program changes; material, lights and world are set
        // for each item.
        if (_program != program)
        {
            _program = program;
            program.Use();
            program.SetView(_view, _viewNumber, _viewProjection, _textures);
        }
        program.SetMaterial(material, item.Texture, _textures);
        program.SetLights(_view, item.Lights, item.ReceivesShadows);
        program.SetWorld(world);
    }

    private ShaderProgram ProgramOf(Material material, Texture? texture, ulong keywords)
    {
        // Keywords that the shader does not know are masked out, so they cannot cause a second
        // program: 0b101 from the material and 0b010 from the item, with 0b011 known, give 0b011.
        // The conditions are added after the mask and are not cut by it.
        keywords = (material.KeywordBits | ShaderGlobals.KeywordBits | keywords) & material.Source.KeywordBits
            | material.Source.ConditionsOf(material.Properties, texture);
        if (_programs.TryGetValue((material.Source, keywords), out var program)) return program;
        program = new ShaderProgram(material.Source, keywords);
        _programs.Add((material.Source, keywords), program);
        return program;
    }

    private static RaylibList FullCover()
    {
        var list = new DrawList();
        // From corner (-1, -1) with sides of 2 the quad reaches (1, 1), which is all of clip space
        // when world and view are the identity.
        list.AddQuad(new Vector3(-1, -1, 0), new Vector3(2, 0, 0), new Vector3(0, 2, 0), Vector2.Zero, Vector2.One, uint.MaxValue);
        return RaylibList.Of(list);
    }
}
