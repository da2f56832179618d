/*
 * Fills one log line in either of two layouts: a single name with an icon, or two names with an
 * icon between them. SetOneNameLog and SetTwoNameLog switch the layout first and then write names,
 * colours and icon, so a line can be reused for another event without being cleared. Fading and
 * visibility are left to the caller, which sets the alpha from outside.
 */
using Engine.Text;
using Engine.UI;

namespace Game;

/// <summary>One line of what has just happened in a mine war.</summary>
public sealed partial class UIGuildMineWarKillLogSlot : UIComponent
{
    [Authored] private SceneObject _oneNameObject = null!;
    [Authored] private SceneObject _twoNameObject = null!;
    [Authored] private Image _oneNameIcon = null!;
    [Authored] private TextGraphic _oneNameText = null!;
    [Authored] private TextGraphic _twoNameLeftText = null!;
    [Authored] private TextGraphic _twoNameRightText = null!;
    [Authored] private Image _twoNameCenterIcon = null!;
    [Authored] private CanvasGroup _canvasGroup = null!;

    public void SetOneNameLog(string name, Color nameColor, string atlasName, string iconName)
    {
        ShowNames(isTwo: false);
        Write(_oneNameText, name, nameColor);
        Show(_oneNameIcon, atlasName, iconName);
    }

    public void SetTwoNameLog(string leftName, Color leftColor, string rightName, Color rightColor, string atlasName, string iconName)
    {
        ShowNames(isTwo: true);
        Write(_twoNameLeftText, leftName, leftColor);
        Write(_twoNameRightText, rightName, rightColor);
        Show(_twoNameCenterIcon, atlasName, iconName);
    }

    public void SetAlpha(float alpha) => _canvasGroup.Alpha = alpha;

    private void ShowNames(bool isTwo)
    {
        _oneNameObject.SetActive(!isTwo);
        _twoNameObject.SetActive(isTwo);
    }

    private static void Write(TextGraphic text, string name, Color color) => (text.Text, text.Color) = (Markup.Plain(name), color);

    /// <summary>
    /// With an empty atlas name the icon is looked up by its own name alone; otherwise it is taken
    /// from that atlas.
    /// </summary>
    private static void Show(Image icon, string atlas, string name) =>
        icon.Sprite = atlas.Length > 0 ? Global.UIManager.GetIconSpriteAtlas(atlas, name, true) : Global.UIManager.GetIconSprite(name, true);
}
