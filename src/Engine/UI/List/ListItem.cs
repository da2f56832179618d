namespace Engine.UI;

/// <summary>A row of a <see cref="ListView"/>. Rows are used again for other indexes.</summary>
public sealed partial class ListItem : UIComponent
{
    public int Index { get; internal set; } = -1;

    public ListView List { get; internal set; } = null!;

    /// <summary>False until the code that fills rows sets it, so that it can bind a row's controls once.</summary>
    public bool IsPrepared { get; set; }

    internal string Template { get; set; } = "";
}
