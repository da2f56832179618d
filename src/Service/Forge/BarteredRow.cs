namespace Service;

/// <summary>How often all players together have bartered by a recipe of which there are only so many.</summary>
[Wire(0x42415254)]
internal sealed partial class BarteredRow : Record
{
    [Key] public int recipe;
    public int count;
    public DateTime update_date;
}
