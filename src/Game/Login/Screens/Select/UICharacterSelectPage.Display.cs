/*
 * Fills a character's slot and the large panel from the data that the slot carries.
 * SetCharacterDisplay draws either the lit or the unlit set of a slot's graphics, and for the
 * chosen slot goes on to SetCharacterInfoDisplay, which writes the panel. Labels go through Write,
 * which passes over one that is not there.
 */
using System.Globalization;
using Engine.Text;
using Engine.UI;
using TBL.PlayerCreateTable;
using UIExtension;
using PlayerClass = TBL.PlayerTable.Character;

namespace Game;

public sealed partial class UICharacterSelectPage
{
    private const int LevelText = 150020;

    /// <summary>Draws a slot as the chosen one, which the large panel then describes, or as another.</summary>
    public void SetCharacterDisplay(bool isSelect, CharacterSelectToggle slot)
    {
        // A slot without a character, or with a class that has no row in the tables, stays wholly
        // as it was, CharSelectType included.
        if (slot.t_character is not { } character || Array.Find(PlayerClass.Array_, row => row.ClassType == character.class_type) is not { } row) return;
        var (icon, level, name) = isSelect
            ? (slot.characterIcon, slot.levelText, slot.nameText)
            : (slot.characterIconOff, slot.levelTextOff, slot.nameTextOff);
        if (icon) icon.Sprite = Global.UIManager.GetIconSprite(row.ClassSmallIcon, true);
        Write(level, TextExtension.GetText(LevelText, character.level));
        Write(name, Markup.Plain(slot.name));
        if (isSelect) SetCharacterInfoDisplay(slot);
        slot.CharSelectType = isSelect ? CharacterSelectToggle.SelectType.CHAR_ON : CharacterSelectToggle.SelectType.CHAR_OFF;
    }

    public void SetCharacterInfoDisplay(CharacterSelectToggle slot)
    {
        // Missing data does not stop the drawing here: the class name and level turn empty and the
        // power 0, so no text of the character shown before remains.
        var row = Array.Find(PlayerClass.Array_, row => row.ClassType == slot.Characterid);
        var creation = Array.Find(PlayerCreate.Array_, row => row.ClassType == slot.Characterid);
        if (characterSelectInfo.characterIcon) characterSelectInfo.characterIcon.Sprite = Global.UIManager.GetIconSprite(row?.ClassBigIcon, true);
        Write(characterSelectInfo.classNameText, creation is null ? "" : TextExtension.GetText(creation.Name));
        Write(characterSelectInfo.levelText, $"{slot.t_character?.level}");
        Write(characterSelectInfo.nameText, Markup.Plain(slot.name));
        // Whole number with grouped digits: 1234567 reads 1,234,567 in an English culture.
        Write(characterSelectInfo.battlePower, (slot.t_battle_power?.value ?? 0).ToString("N0", CultureInfo.CurrentCulture));
    }

    private static void Write(TextGraphic? label, string text)
    {
        if (label) label.Text = text;
    }
}
