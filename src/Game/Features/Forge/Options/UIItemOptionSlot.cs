using Engine.UI;
using TBL.EnumStat;
using TBL.ItemOptionOpen;
using UIExtension;

namespace Game;

/// <summary>An option line of a piece, open or not; a press tells what can come there.</summary>
public sealed partial class UIItemOptionSlot : UIComponent
{
    private const int Closed = 2000000000, WhatCanCome = 912000104, Range = 110264;

    [Authored] private TextGraphic _name = null!;
    [Authored] private TextGraphic _value = null!;
    [Authored] private Button _info = null!;

    /// <summary>The player may keep the line while others change.</summary>
    [Authored] private Toggle? _lock;

    public Toggle? Lock => _lock.Live();

    /// <param name="option">0 for a line that is still closed.</param>
    /// <param name="group">What can come on the line, or 0.</param>
    public void SetOption(int option, int line, int group)
    {
        _name.Color = Palette.Text;
        if (!ItemOpenOptionUtility.SetOption(option, line, _name, _value)) EmptyOption();
        _info.Show(group > 0);
        _info.OnClick.Set(() => Global.UIManager.OpenBaseTooltip(_info.Transform.Position, TextExtension.GetText(WhatCanCome), string.Join('\n', Describe(group, line))));
    }

    public void EmptyOption()
    {
        _name.Text = TextExtension.GetMessageText(Closed);
        _name.Color = Palette.Quiet;
        _value.Text = "";
    }

    /// <summary>Each stat once, from its least to its greatest value on the line.</summary>
    internal static IEnumerable<string> Describe(int group, int line)
    {
        if (!RandomLineOptionGroup.Map_.TryGetValue((short)group, out var row)) yield break;
        var options = row.OptionID.Select(static id => OptionValue.Map_.GetValueOrDefault(id)).OfType<OptionValue>().Where(option => option.LineValue.ElementAtOrDefault(line) > 0);
        foreach (var same in options.GroupBy(static option => option.OptionType))
        {
            if (!Info.Map_.TryGetValue(same.Key, out var stat)) continue;
            var (least, most) = (same.Min(option => option.LineValue[line]), same.Max(option => option.LineValue[line]));
            yield return least == most ? $"{stat.GetStatName()} {stat.GetStatValue(least)}" : TextExtension.GetText(Range, stat.GetStatName(), stat.GetStatValue(least), stat.GetStatValue(most));
        }
    }
}
