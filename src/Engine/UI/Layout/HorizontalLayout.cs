namespace Engine.UI;

/// <summary>Places children in a row, from left to right.</summary>
public sealed partial class HorizontalLayout : LineLayout
{
    private protected override int Along => 0;
}
