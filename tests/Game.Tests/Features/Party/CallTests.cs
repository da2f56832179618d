/*
 * Checks in English and Korean that each party call, filled with the title of each dungeon, fits
 * uncut into the drop-down of the invite popup. The language is set and the tables are opened in
 * it before the popup exists, so that its texts come from the right tables.
 */
using Engine.UI;
using Game.Tests.Frame;
using Game.Tests.Ui;
using Game.Tests.World.Commanders;
using TBL.DungeonTable;
using UIExtension;

namespace Game.Tests.Features.Party;

public sealed class CallTests : UiHost
{
    private static readonly int[] s_calls = [915000011, 915000012, 915000013];

    [Theory]
    [InlineData(DeviceLanguage.English)]
    [InlineData(DeviceLanguage.Korean)]
    public void Every_call_can_be_read_whole_before_it_is_posted(DeviceLanguage language)
    {
        Global.DataManager.Language = language;
        Data.GameTables.Open(ShippedContent, FramesUntil, language);
        Finish(Meadow.ReadTables());
        var choice = Manager.OpenUI<UIPartyInvitePopup>(false)!.Owner.GetComponentInChildren<DropDown>(includeInactive: true)!;
        // The drop-down's parent may be switched off, and texts in it would then not be laid out.
        choice.Transform.Parent!.Owner.SetActive(true);
        foreach (var dungeon in DungeonInfo.Array_)
        {
            choice.SetOptions(s_calls.Select(call => TextExtension.GetText(call, TextExtension.GetText(dungeon.Title))));
            choice.Open();
            for (var i = 0; i < s_calls.Length; i++)
            {
                choice.SetSilently(i);
                // The cut can only be judged after the layout has taken in the new choice.
                Canvas.UpdateAll();
                Assert.Empty(CutText.Among(choice.Owner.GetComponentsInChildren<TextGraphic>()));
            }
            choice.Close();
        }
    }
}
