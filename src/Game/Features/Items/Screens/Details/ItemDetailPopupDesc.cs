using System.Globalization;
using Engine.UI;
using TBL.EnumStat;
using UIExtension;

namespace Game;

/// <summary>A stat of an item: how much of it there is, what enchanting has added, and what would change for who wears the item.</summary>
public sealed partial class ItemDetailPopupDesc : UIComponent
{
    [Authored] private Image? iconImage;
    [Authored] private TextGraphic nameText = null!;
    [Authored] private TextGraphic valueText = null!;
    [Authored] private TextGraphic? addValueText;
    [Authored] private TextGraphic? changeText;
    [Authored] private SceneObject? highOptionValue;
    [Authored] private SceneObject? lowOptionValue;
    private string _title = "", _description = "";

    /// <summary>Fills the lines of a group, which stand below its title.</summary>
    internal static PooledRows<ItemDetailPopupDesc> Below(Transform group) => new(group, group.GetChild(1).GetComponent<ItemDetailPopupDesc>()!, first: 1);

    /// <param name="bHighOptionValue">There is more of it than in what is worn.</param>
    public void SetItemDesc(eStatType type, float value, bool bHighOptionValue)
    {
        var stat = Info.Map_.GetValueOrDefault(type);
        SetLine(stat?.GetStatName() ?? "", stat?.GetStatValue(value) ?? "", Palette.Text);
        addValueText.Show(false);
        ShowMark(bHighOptionValue);
    }

    /// <summary>Shows what enchanting has added, if it has.</summary>
    public void SetAddValue(eStatType statType, float addValue)
    {
        var stat = Info.Map_.GetValueOrDefault(statType);
        var amount = stat?.GetStatValue(addValue);
        addValueText.SetText($"(+{amount})");
        addValueText.Show(addValue > 0 && amount != stat?.GetStatValue(0));
    }

    /// <summary>Shows what would change, by sign and by colour. Lines without a change keep its place free.</summary>
    public void SetChange(eStatType type, float change)
    {
        var stat = Info.Map_.GetValueOrDefault(type);
        var amount = stat?.GetStatValue(MathF.Abs(change));
        var isSeen = stat is not null && amount != stat.GetStatValue(0);
        var isBetter = change > 0 != type is eStatType.Take_Damage_Ratio;
        changeText.SetText(isSeen ? (change > 0 ? "+" : "-") + amount : "");
        changeText.SetColor(isBetter ? Palette.Good : Palette.Danger);
        changeText.Show(true);
        highOptionValue.Show(isSeen && isBetter);
        lowOptionValue.Show(isSeen && !isBetter);
    }

    public void SetItemNormalOptionDesc(eStatType type, float value)
    {
        if (!Info.Map_.TryGetValue(type, out var stat)) return;
        SetLine(stat.GetStatName(), stat.GetStatValue(value), Palette.Good);
        nameText.Color = Palette.Good;
        ShowMark(isHigh: false);
    }

    /// <summary>An effect of the first level, which explains itself when it is pressed.</summary>
    public void SetItemSpecialOptionDesc(int stringID, int descID, float invokeProb, float duration, float value, int grade, string iconNamePath) =>
        SetSpecial(
            StringUtil.Format(Global.DataManager.LevelStringFormatWithArgument2(), 1, TextExtension.GetText(stringID)),
            TextExtension.GetText(descID, invokeProb, duration, value), iconNamePath);

    /// <summary>An effect whose value lies between two.</summary>
    /// <param name="writeType">1 for numbers, 2 for percentages.</param>
    public void SetItemSpecialOptionDesc(
        int stringID, int descID, float invokeProb, float duration, float minValue, float MaxValue, int writeType, int grade, string iconNamePath)
    {
        var range = writeType switch
        {
            1 => string.Create(CultureInfo.InvariantCulture, $"{minValue}~{MaxValue}"),
            2 => string.Create(CultureInfo.InvariantCulture, $"{minValue:0.##%}~{MaxValue:0.##%}"),
            _ => "",
        };
        SetSpecial(
            $"<color=gold>LV. {grade + 1}</color> {TextExtension.GetText(stringID)}", TextExtension.GetText(descID, invokeProb, duration, range), iconNamePath);
    }

    /// <summary>Shows by how much a stat has changed.</summary>
    public void SetStatChanged(eStatType stat, float deltaValue, Color deltaValueColor)
    {
        if (!Info.Map_.TryGetValue(stat, out var row)) return;
        SetLine(row.GetStatName(), (deltaValue > 0 ? "+" : "-") + row.GetStatValue(MathF.Abs(deltaValue)), deltaValueColor);
    }

    /// <summary>Any other line of two texts.</summary>
    public void SetLine(string name, string value, Color valueColor)
    {
        nameText.Text = name;
        valueText.Text = value;
        valueText.Color = valueColor;
    }

    public void OnTooltip() => Global.UIManager.OpenBaseTooltip(Rect.Position, _title, _description);

    protected override void OnCreated() => GetComponent<Button>()?.OnClick.Add(OnTooltip);

    private void SetSpecial(string title, string description, string icon)
    {
        (_title, _description) = (title, description);
        if (iconImage) iconImage.ShowSprite(Global.UIManager.GetIconSprite(icon, true));
        nameText.Text = title;
        ShowMark(isHigh: false);
    }

    private void ShowMark(bool isHigh)
    {
        changeText.SetText("");
        changeText.Show(isHigh);
        highOptionValue.Show(isHigh);
        lowOptionValue.Show(!isHigh);
    }
}
