namespace CharacterSystem;

/// <summary>The name by which animations call an attack or skill, taken apart: "ACombo02" is number 2 of "ACombo".</summary>
/// <param name="Number">0 without digits.</param>
public readonly record struct TriggerName(string Letters, int Number)
{
    public static TriggerName Of(string name)
    {
        _ = int.TryParse(string.Concat(name.Where(char.IsAsciiDigit)), out var number);
        return new TriggerName(string.Concat(name.Where(static letter => !char.IsAsciiDigit(letter))), number);
    }
}
