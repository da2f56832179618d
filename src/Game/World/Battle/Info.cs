namespace CharacterSystem;

/// <summary>What the tables say of something that a character does or suffers.</summary>
public abstract class Info
{
    /// <summary>The row that it was made from.</summary>
    public int TableIDX { get; set; }
}
