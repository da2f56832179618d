/*
 * Draws a single row of the server list or of the character list, with DrawStatus for the part
 * they share. Each drawing method notes the row in the entry's _slot, by which a later tap can
 * redraw that row alone. Rows are reused, so every part is set on each call, also when it is to be
 * hidden.
 */
using Engine.Text;
using UIExtension;
using PlayerClass = TBL.PlayerTable.Character;

namespace Game;

// One line of either list.
public sealed partial class UIServerSelectPopup
{
    private const int CharacterCount = 61110008, Full = 200450, Level = 150020;

    private void DrawServer(Transform slot, RegionInfo info, int index)
    {
        info._slot = slot;
        var region = info._region;
        var characters = CountCharacters(region);
        var isClosed = !region.valid_create_character;
        slot.ShowPart("link_Selected", index == _selectedRegionIndex);
        DrawStatus(slot, info);
        // A closed region with two characters shows the count and is not dimmed; a closed one with
        // none shows the Full text and is dimmed. For an open one with none the part is hidden, so
        // the text written next does not matter.
        slot.ShowPart("link_CharacterCount", isClosed || characters > 0);
        slot.WritePart("link_CharacterCount", characters > 0 ? TextExtension.GetText(CharacterCount, characters) : TextExtension.GetText(Full));
        slot.ShowPart("link_NewServer", region.is_new);
        slot.ShowPart("link_LatestServer", region.region_index == _lastRegionIndex);
        slot.ShowPart("link_EventServer", region.is_event);
        slot.ShowPart("link_Dim", isClosed && characters == 0);
        // The handler keeps the index of this drawing, so a row has to be drawn again when its
        // entry moves.
        slot.OnClickPart("link_Btn", () => OnClick_ServerSlot(index));
    }

    private void DrawCharacter(Transform slot, CharacterInfo info, int index)
    {
        info._slot = slot;
        var character = info._characterDto;
        var row = Array.Find(PlayerClass.Array_, row => row.ClassType == character.class_type);
        slot.ShowPart("link_Selected", index == _selectedCharacterIndex);
        DrawStatus(slot, info._regionInfo);
        slot.WritePart("link_CharacterLevel", TextExtension.GetText(Level, character.level));
        slot.WritePart("link_CharacterName", Markup.Plain(character.name ?? ""));
        slot.IconPart("link_CharacterClass", Global.UIManager.GetIconSprite(row?.ClassBigIcon, true));
        // Take sorts by the last logout, which makes the first entry the latest.
        slot.ShowPart("link_LatestServer", index == 0);
        slot.OnClickPart("link_Btn", () => OnClick_CharacterSlot(index));
    }

    private static void DrawStatus(Transform slot, RegionInfo info)
    {
        Global.UIManager.GetServerStatusTextColor(info._region.status, out var color, out var status);
        slot.WritePart("link_ServerName", info.Name);
        slot.WritePart("link_ServerStatusText", status);
        slot.ColorPart("link_ServerStatusText", color);
        slot.ColorPart("link_ServerStatusIcon", color);
    }
}
