namespace Game;

/// <summary>A text in both languages of the built-in table.</summary>
[Authored]
public partial class StringPair
{
    public string keyString = "";
    public string valueStringForKorean = "";
    public string valueStringForEnglish = "";
}
