/*
 * Keeps the objects of one place in the character row together with the account data behind it.
 * UICharacterSelectPage writes the data, and setting CharSelectType then picks which of three
 * looks is active. Changing the data properties alone redraws nothing.
 */
using DB.game;
using Engine.UI;

namespace Game;

/// <summary>One place in the row of characters: a character, or room for a new one.</summary>
[Authored]
public sealed partial class CharacterSelectToggle
{
    public enum SelectType
    {
        /// <summary>Room for a new character.</summary>
        _NONE = 0,
        CHAR_ON = 1,
        CHAR_OFF = 2,
    }

    public CustomToggle toggle = new();

    public SceneObject CharacterOnObj = null!;
    public SceneObject? SelectEffectObj;
    public Image characterIcon = null!;
    public TextGraphic levelText = null!;
    public TextGraphic nameText = null!;

    public SceneObject CharacterOffObj = null!;
    public Image characterIconOff = null!;
    public TextGraphic levelTextOff = null!;
    public TextGraphic nameTextOff = null!;

    public SceneObject CharacterNoneObj = null!;

    private SelectType charSelectType;

    /// <summary>
    /// Null marks a free place; the page tests this, not the look, to decide whether a tap opens
    /// character creation.
    /// </summary>
    public t_character? t_character { get; internal set; }

    public t_battle_power? t_battle_power { get; internal set; }

    public List<t_equip_item> equipment { get; internal set; } = [];

    public List<t_costume_equip_item> costume { get; internal set; } = [];

    public t_customizing? customizing { get; internal set; }

    public eCharacterClassType Characterid { get; internal set; }

    public string name { get; internal set; } = "";

    /// <summary>The look that is shown; the toggle takes its size.</summary>
    public SelectType CharSelectType
    {
        get => charSelectType;
        internal set
        {
            // Each look is compared with the value, so CHAR_OFF activates CharacterOffObj and
            // hides the other two.
            charSelectType = value;
            Show(CharacterOnObj, value == SelectType.CHAR_ON);
            Show(CharacterOffObj, value == SelectType.CHAR_OFF);
            Show(CharacterNoneObj, value == SelectType._NONE);
        }
    }

    /// <summary>
    /// Null when no live toggle is assigned.
    /// </summary>
    internal SceneObject? Object => toggle.toggle.Live()?.Owner;

    private void Show(SceneObject? look, bool isShown)
    {
        if (look == null) return;
        look.SetActive(isShown);
        // Only the shown look passes its size on; otherwise a hidden one handled later would
        // overwrite it.
        if (isShown && look.Transform is Rect rect && Object?.GetComponent<RectSizeCorrectControl>() is { } size) size.SetRectCorrect(rect);
    }
}
