namespace Engine.UI;

/// <summary>Places children in a column, from top to bottom.</summary>
public sealed partial class VerticalLayout : LineLayout
{
    private protected override int Along => 1;
}
