using Engine.UI;

namespace RTC;

/// <summary>How lines of a type look.</summary>
[Authored]
public sealed partial class ThemedLogDesign
{
    public string LogType = "";
    public Color TitleColor = Color.White;
    public Sprite? Icon;
}
