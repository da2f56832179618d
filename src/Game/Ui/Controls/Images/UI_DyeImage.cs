using System.Numerics;
using Engine.UI;

namespace Game;

/// <summary>An image of which the part under a mask takes a colour, as on the emblems of guilds.</summary>
public sealed partial class UI_DyeImage : Image
{
    private static readonly PropertyId s_spriteArea = "_parameter1";
    private static readonly PropertyId s_maskArea = "_parameter2";
    private static readonly PropertyId s_mask = "_MaskTex";
    private static readonly PropertyId s_dye = "_DyeColor";
    private static readonly Vector4 s_whole = new(1, 0, 1, 0);

    /// <summary>Empty leaves the image undyed.</summary>
    [Authored] private string _shader = "Dye";

    /// <summary>Bright where the dye shows; it may lie in another atlas than the image's sprite.</summary>
    [Authored] private Sprite? _maskSprite;
    [Authored] private Color _dyeColor = Color.White;
    private Material? _dyeMaterial;
    private string _lastShader = "";
    private Sprite? _lastSprite;
    private Sprite? _lastMaskSprite;
    private Color _lastDyeColor = Color.White;

    /// <inheritdoc cref="_maskSprite"/>
    public Sprite? MaskSprite
    {
        get => _maskSprite;
        set => _maskSprite = value;
    }

    public Color DyeColor
    {
        get => _dyeColor;
        set => _dyeColor = value;
    }

    /// <param name="immediate">False lets the next frame show it.</param>
    public void SetData(Sprite? sprite, Sprite? maskSprite, Color dyeColor, bool immediate)
    {
        Sprite = sprite;
        _maskSprite = maskSprite;
        _dyeColor = dyeColor;
        if (immediate) Follow();
    }

    public bool CheckMaterialDirty() => _lastShader != _shader;

    public bool CheckParameterDirty() => _lastSprite != Sprite || _lastMaskSprite != _maskSprite || _lastDyeColor != _dyeColor;

    public void UpdateDyeMaterial()
    {
        DestroyNow(_dyeMaterial);
        _dyeMaterial = _shader.Length > 0 ? new Material(_shader) : null;
        Material = _dyeMaterial;
        _lastShader = _shader;
    }

    public void UpdateParameter()
    {
        if (Material is not { } material) return;
        material.Set(s_spriteArea, Sprite is { } sprite ? ToSprite(sprite) : s_whole);
        material.Set(s_maskArea, _maskSprite ? ToAtlas(_maskSprite) : s_whole);
        material.Set(s_mask, _maskSprite.Live()?.Texture);
        material.Set(s_dye, _dyeColor);
        (_lastSprite, _lastMaskSprite, _lastDyeColor) = (Sprite, _maskSprite, _dyeColor);
        Repaint();
    }

    /// <summary>Takes places in the atlas to 0 to 1 inside the sprite; counted from the bottom left.</summary>
    public static Vector4 ToSprite(Sprite sprite)
    {
        var (area, texture) = (sprite.Rectangle, sprite.Texture);
        return new Vector4(texture.Width / area.Width, area.X / area.Width, texture.Height / area.Height, BottomOf(sprite) / area.Height);
    }

    /// <summary>Takes places inside the sprite to those in its atlas.</summary>
    public static Vector4 ToAtlas(Sprite sprite)
    {
        var (area, texture) = (sprite.Rectangle, sprite.Texture);
        return new Vector4(area.Width / texture.Width, area.X / texture.Width, area.Height / texture.Height, BottomOf(sprite) / texture.Height);
    }

    protected override void OnEnabled()
    {
        base.OnEnabled();
        UpdateDyeMaterial();
        UpdateParameter();
    }

    protected override void OnFrame() => Follow();

    protected override void OnDestroyed() => DestroyNow(_dyeMaterial);

    private static float BottomOf(Sprite sprite) => sprite.Texture.Height - sprite.Rectangle.Bottom;

    private void Follow()
    {
        if (CheckMaterialDirty()) UpdateDyeMaterial();
        if (CheckParameterDirty()) UpdateParameter();
    }
}
