/*
 * Lists the options of a piece line by line and hides itself for no piece or one without option
 * values. ItemOpenOptionUtility writes each line and reports whether it is opened; unopened lines
 * then get a fixed text. A piece that cannot open options shows a notice instead of title and
 * list.
 */
using DB.game;
using Engine.UI;
using UIExtension;

namespace Game;

/// <summary>The options of a piece of equipment, opened or not.</summary>
public sealed partial class ItemDetailOpenOption : UIComponent
{
    private const int NotOpened = 2000000060;

    [Authored] private TextGraphic[] txtOptionNames = [];
    [Authored] private TextGraphic[] txtOptionValue = [];
    [Authored] private SceneObject? objTitle;
    [Authored] private SceneObject? objDisableOptionChangeTip;
    [Authored] private SceneObject? objDisableOpenOption;
    [Authored] private SceneObject? objOptionList;

    public void SetData(t_equip_item? equipItem)
    {
        var hasLines = equipItem is { option_open_value_id.Length: > 0 };
        Owner.SetActive(hasLines);
        if (hasLines) SetOpenOptions(equipItem!);
    }

    private void SetOpenOptions(t_equip_item piece)
    {
        for (var line = 0; line < txtOptionNames.Length; line++)
        {
            var value = txtOptionValue.ElementAtOrDefault(line);
            var option = piece.option_open_value_id.ElementAtOrDefault(line);
            var isOpened = ItemOpenOptionUtility.SetOption(option, line, txtOptionNames[line], value);
            txtOptionNames[line].Color = isOpened ? Palette.Soft : Palette.Quiet;
            if (!isOpened) SetEmptyOption(line);
        }
        var canOpen = piece.IsPossibleOpenOption();
        objTitle.Show(canOpen);
        objOptionList.Show(canOpen);
        objDisableOpenOption.Show(!canOpen);
        // A piece without a table row shows no tip.
        objDisableOptionChangeTip.Show(canOpen && piece.tbl_equip is { UseOptionChange: false });
    }

    private void SetEmptyOption(int line)
    {
        txtOptionNames[line].Text = TextExtension.GetMessageText(NotOpened);
        txtOptionValue.ElementAtOrDefault(line).SetText("");
    }
}
