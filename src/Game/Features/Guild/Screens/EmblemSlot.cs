/*
 * One choice in an emblem strip, drawn as a mark or as a colour. EmblemStrip has it drawn, marks
 * it as selected or not, and sets OnChosen, which a click then calls.
 */
using Engine.UI;
using TBL.GuildTable;

namespace Game;

/// <summary>A mark, or a colour, that can be chosen.</summary>
public sealed partial class EmblemSlot : UIComponent
{
    [Authored] private Button _button = null!;
    [Authored] private UI_DyeImage? _emblem;
    [Authored] private Image? _color;
    [Authored] private SceneObject _selected = null!;

    public Action? OnChosen { get; set; }

    public void ShowMark(EmblemPattern mark)
    {
        // A slot made for colours may have no emblem image, and then there is nothing to draw.
        if (_emblem == null) return;
        _emblem.Sprite = Global.UIManager.GetIconSpriteAtlas(Const.Atlas.Hud, mark.MarkImage, pooling: true);
        _emblem.MaskSprite = Global.UIManager.GetIconSpriteAtlas(Const.Atlas.Hud, mark.DyeImg, pooling: true);
        // The marks themselves are as good as white.
        _emblem.DyeColor = Palette.Line;
    }

    public void ShowColor(PatternColor color)
    {
        if (_color) _color.Color = Utility.HexToColor(color.ColorValue);
    }

    public void SetSelected(bool isSelected) => _selected.SetActive(isSelected);

    /// <summary>
    /// Looks up OnChosen at the click, so the strip can replace it at each redraw without touching
    /// the button.
    /// </summary>
    protected override void OnCreated() => _button.OnClick.Set(() => OnChosen?.Invoke());
}
