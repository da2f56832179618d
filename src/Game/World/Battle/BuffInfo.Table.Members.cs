namespace Game;

public partial class BuffInfo
{
    /// <summary>The row that it was made from.</summary>
    public int TableId { get; set; }
}
