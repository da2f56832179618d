using Engine.UI;
using TBL.EnumStat;
using UIExtension;

namespace Game;

/// <summary>The name of a value, and the value.</summary>
public sealed partial class UICharacterStat : UIComponent
{
    [Authored] private TextGraphic txtStatName = null!;
    [Authored] private TextGraphic txtStatValue = null!;

    /// <summary>Shows nothing new for a stat without a row.</summary>
    public void SetStat(eStatType type, float value)
    {
        if (Info.Map_.TryGetValue(type, out var row)) Write(row.GetStatName(), row.GetStatValue(value));
    }

    /// <summary>The value of the own character, with everything that plays into it.</summary>
    public void SetPlayerCharacterStat(eStatType type)
    {
        if (OwnPlayer.Current is { } player) SetStat(type, player.Stat.finalStat.GetStatValue(type));
    }

    public void SetBasicStat(int txtId, string txtValue) => Write(TextExtension.GetText(txtId), txtValue);

    private void Write(string name, string value) => (txtStatName.Text, txtStatValue.Text) = (name, value);
}
