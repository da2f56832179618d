/*
 * Keeps pictures and render targets in driver memory. Of compares the texture's version and number
 * of halvings with those last loaded, and loads again when either differs. Pictures come from
 * changed parts, packed bytes, a decoded picture or plain pixels, in that order of choice; render
 * textures get a framebuffer with color, depth or both attached. Loading a target leaves the
 * window bound, so callers must fetch the framebuffer before they bind it.
 */
using System.Runtime.InteropServices;
using Raylib_cs;

namespace Engine.Backend.Raylib;

/// <summary>A texture in the driver's memory, and for render textures what draws to it.</summary>
internal sealed unsafe class RaylibTexture : DriverCopy
{
    private int _version;
    /// <summary>
    /// How many times the loaded picture was to be halved in width and height to respect the
    /// quality setting.
    /// </summary>
    private int _halvings;

    public uint Id { get; private set; }

    /// <summary>The buffer that drawing to the texture goes through; 0 for pictures.</summary>
    public uint Framebuffer { get; private set; }

    /// <summary>
    /// For the kind Depth this is the same texture as Id.
    /// </summary>
    private uint _depth;

    /// <summary>The driver's copy of a texture, brought up to date.</summary>
    public static RaylibTexture Of(Texture texture)
    {
        var own = (RaylibTexture)(texture.Device ??= new RaylibTexture());
        if (HasLatest(texture)) return own;
        var halvings = HalvingsOf(texture);
        // Another number of halvings means another size, and Fill can only update a texture of the
        // same size, so the old one must go first.
        if (own._halvings != halvings) own.Release();
        own._version = texture.Version;
        own._halvings = halvings;
        own.Load(texture);
        return own;
    }

    /// <summary>Whether the driver has the texture as it is now.</summary>
    public static bool HasLatest(Texture texture) =>
        texture.Device is RaylibTexture own && own._version == texture.Version && own._halvings == HalvingsOf(texture);

    protected override void Release()
    {
        if (Framebuffer != 0) Rlgl.UnloadFramebuffer(Framebuffer);
        if (Id != 0) Rlgl.UnloadTexture(Id);
        // The comparison keeps a depth target's one texture from being unloaded twice here.
        if (_depth != 0 && _depth != Id) Rlgl.UnloadTexture(_depth);
        // Zero is what tells Fill and LoadChanges to create a texture, and makes a repeated
        // Release do nothing.
        Id = Framebuffer = _depth = 0;
    }

    /// <summary>Without smaller copies a picture is meant to be seen as it is.</summary>
    private static int HalvingsOf(Texture texture) => texture.Mipmaps ? DrawQuality.TextureLimit : 0;

    private void Load(Texture texture)
    {
        if (texture is RenderTexture target) LoadTarget(target);
        else LoadPicture(texture);
        if (texture is not RenderTexture { Kind: RenderTextureKind.Depth }) SetFilter(texture);
    }

    private void SetFilter(Texture texture)
    {
        var wrap = texture.Repeats ? Rlgl.TEXTURE_WRAP_REPEAT : Rlgl.TEXTURE_WRAP_CLAMP;
        var smooth = texture.Sharp ? Rlgl.TEXTURE_FILTER_NEAREST : Rlgl.TEXTURE_FILTER_LINEAR;
        Rlgl.TextureParameters(Id, Rlgl.TEXTURE_WRAP_S, wrap);
        Rlgl.TextureParameters(Id, Rlgl.TEXTURE_WRAP_T, wrap);
        Rlgl.TextureParameters(Id, Rlgl.TEXTURE_MAG_FILTER, smooth);
        // With smaller copies the driver picks the nearest copy and smooths within it, even for a
        // sharp texture; Sharp then still decides how it looks enlarged.
        Rlgl.TextureParameters(Id, Rlgl.TEXTURE_MIN_FILTER, texture.Mipmaps ? Rlgl.TEXTURE_FILTER_LINEAR_MIP_NEAREST : smooth);
    }

    private void LoadPicture(Texture texture)
    {
        if (texture.Changes is { } changes)
        {
            LoadChanges(texture, changes);
            return;
        }
        // Packed and decoded pictures go to the driver at full size. Textures with smaller copies
        // need their pixels as an array for Halve, so they take the last way.
        if (texture.Packed is { } packed && !texture.Mipmaps)
        {
            LoadPacked(packed, texture.Width, texture.Height);
            return;
        }
        if (!texture.Mipmaps && texture.TakeDecoded() is { } decoded)
        {
            using (decoded)
                fixed (byte* pixels = decoded.Pixels) Fill(pixels, texture.Width, texture.Height);
            texture.ForgetPixels();
            return;
        }
        var (picture, width, height) = (texture.Pixels, texture.Width, texture.Height);
        // Stops early once a side is down to 1: with a limit of 3, a picture of 8 by 2 becomes 4
        // by 1 and stays so.
        for (var i = 0; i < _halvings && picture != null && Math.Min(width, height) > 1; i++) (picture, width, height) = (Halve(picture, width, height), width / 2, height / 2);
        fixed (byte* pixels = picture) Fill(pixels, width, height);
        if (texture.Mipmaps) MakeSmallerCopies(width, height);
        // Others are read again when the player chooses another quality, all at once.
        else texture.ForgetPixels();
    }

    private void LoadChanges(Texture texture, PixelChanges changes)
    {
        // Storage for the whole picture is made without content, since the parts may cover only
        // some of it.
        if (Id == 0) Id = Rlgl.LoadTexture(null, texture.Width, texture.Height, PixelFormat.UncompressedR8G8B8A8, 1);
        foreach (var (place, pixels) in changes.Parts)
            Rlgl.UpdateTexture(Id, place.X, place.Y, place.Width, place.Height, PixelFormat.UncompressedR8G8B8A8, (void*)pixels);
        // Only after the last upload, so that no part is dropped unsent or sent twice.
        changes.Clear();
    }

    /// <summary>Unpacks the picture into memory that is free again at once, which the collector's would not be.</summary>
    private void LoadPacked(byte[] packed, int width, int height)
    {
        var pixels = NativeMemory.Alloc((nuint)(width * height), sizeof(uint));
        try
        {
            PackedPixels.Unpack(packed, new Span<uint>(pixels, width * height));
            // The driver has taken its copy when Fill returns, so the memory may be freed right
            // after.
            Fill(pixels, width, height);
        }
        finally
        {
            NativeMemory.Free(pixels);
        }
    }

    private void Fill(void* pixels, int width, int height)
    {
        if (Id == 0) Id = Rlgl.LoadTexture(pixels, width, height, PixelFormat.UncompressedR8G8B8A8, 1);
        else Rlgl.UpdateTexture(Id, 0, 0, width, height, PixelFormat.UncompressedR8G8B8A8, pixels);
    }

    private void MakeSmallerCopies(int width, int height)
    {
        int levels;
        Rlgl.GenTextureMipmaps(Id, width, height, PixelFormat.UncompressedR8G8B8A8, &levels);
    }

    /// <summary>Makes one pixel of each four.</summary>
    private static byte[] Halve(byte[] pixels, int width, int height)
    {
        // An odd last column or row is dropped: 5 by 3 becomes 2 by 1.
        var half = new byte[width / 2 * (height / 2) * 4];
        for (var i = 0; i < half.Length; i++)
        {
            var (pixel, channel) = (i / 4, i % 4);
            // The byte of the upper left pixel of the four. In a picture 4 wide, pixel 3 of the
            // half is column 1, row 1, so it starts at pixel 2 * 4 + 2 = 10, byte 40; the others
            // are at 44, 56 and 60.
            var from = (pixel / (width / 2) * 2 * width + pixel % (width / 2) * 2) * 4 + channel;
            half[i] = (byte)((pixels[from] + pixels[from + 4] + pixels[from + width * 4] + pixels[from + width * 4 + 4]) / 4);
        }
        return half;
    }

    private void LoadTarget(RenderTexture target)
    {
        Framebuffer = Rlgl.LoadFramebuffer();
        Rlgl.EnableFramebuffer(Framebuffer);
        if (target.Kind != RenderTextureKind.Depth)
        {
            Id = Rlgl.LoadTexture(null, target.Width, target.Height, PixelFormat.UncompressedR8G8B8A8, 1);
            Rlgl.FramebufferAttach(Framebuffer, Id, FramebufferAttachType.ColorChannel0, FramebufferAttachTextureType.Texture2D, 0);
        }
        if (target.Kind != RenderTextureKind.Color)
        {
            // False asks for a texture instead of a render buffer, so that shaders can read the
            // depth.
            _depth = Rlgl.LoadTextureDepth(target.Width, target.Height, false);
            Rlgl.FramebufferAttach(Framebuffer, _depth, FramebufferAttachType.Depth, FramebufferAttachTextureType.Texture2D, 0);
        }
        // Lets a depth target be bound for reading through Id like other textures.
        if (target.Kind == RenderTextureKind.Depth) Id = _depth;
        // A failed target is only logged; its ids stay set and the program goes on.
        if (!Rlgl.FramebufferComplete(Framebuffer)) Log.Error($"{target} cannot be drawn to.");
        Rlgl.DisableFramebuffer();
    }
}
