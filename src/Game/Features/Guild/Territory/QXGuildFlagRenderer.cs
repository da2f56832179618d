using TBL.GuildTable;

namespace Game;

/// <summary>Shows an emblem on one of the materials of a flag, which a picture from (0, 0) to (1, 1) has to fit.</summary>
public sealed partial class QXGuildFlagRenderer : Component
{
    private const float LeastOpacity = 0.5f;

    private static readonly PropertyId s_mark = "_MainTex", s_dyed = "_SpecMap", s_dye = "_DyeColor", s_leastOpacity = "_CutOutRef";

    [Authored] private GuildType _guildType = GuildType.OurGuild;
    [Authored] private int _subMeshIndex;

    private Renderer? _renderer;
    private Material? _material;
    private int _shown;

    public enum GuildType
    {
        /// <summary>Shows what it is told to.</summary>
        None = 0,

        /// <summary>Shows the player's own guild by itself.</summary>
        OurGuild = 1,
    }

    /// <summary>Without rows for both its mark and its colour the flag stays as it is.</summary>
    public void Setup(int emblemId)
    {
        _renderer = _renderer.Live() ?? GetComponent<Renderer>();
        if (emblemId == _shown || _renderer == null || _subMeshIndex >= _renderer.SharedMaterials.Length
            || !EmblemPattern.Map_.TryGetValue(GuildManager.GetEmblemPatternId(emblemId), out var mark)
            || !PatternColor.Map_.TryGetValue(GuildManager.GetEmblemColorPatternId(emblemId), out var color)
            || PictureOf(mark.MarkImage) is not { } picture || PictureOf(mark.DyeImg) is not { } dyed) return;
        _shown = emblemId;
        // Among those that are shared: things that fade before the player drop their own ones when they are solid again.
        Material[] materials = [.. _renderer.SharedMaterials];
        if (!_material) _material = new Material(materials[_subMeshIndex]);
        var material = materials[_subMeshIndex] = _material;
        _renderer.SharedMaterials = materials;
        material.Set(s_mark, picture);
        material.Set(s_dyed, dyed);
        material.Set(s_dye, Utility.HexToColor(color.ColorValue));
        material.Set(s_leastOpacity, LeastOpacity);
        material.SetKeyword("DYE_COLOR_ON", true);
        material.SetKeyword("CUTOUT_ON", true);
    }

    protected override void OnEnabled()
    {
        Listen(true);
        ShowOwn();
    }

    protected override void OnDisabled() => Listen(false);

    protected override void OnDestroyed() => Destroy(_material);

    private static Texture? PictureOf(string sprite) => Global.UIManager.GetIconSpriteAtlas(Const.Atlas.Hud, sprite, pooling: true).Live()?.Texture;

    private void Listen(bool on) => Global.EventTriggerManager?.Hear(on, QXEventTriggerType.GuildInfoChange, OnGuildInfoChange);

    private void OnGuildInfoChange(object[] args) => ShowOwn();

    private void ShowOwn()
    {
        if (_guildType == GuildType.OurGuild && GuildManager.HasGuild()) Setup(GuildManager.Tables!.info.guild_mark);
    }
}
