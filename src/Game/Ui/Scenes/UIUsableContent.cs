namespace Game;

/// <summary>Marks what belongs to a content.</summary>
[Waiting("For screens; none needs it yet.")]
public sealed partial class UIUsableContent : Component
{
    [Authored] private int _contentId = -1;

    public int ContentId => _contentId;
}
