using System.Numerics;

namespace MiniGame;

/// <summary>Two halves of a column with a passage between them, which is the area that scores.</summary>
public sealed partial class ColumnObject : Component
{
    public Transform columnTop = null!;
    public Transform columnBottom = null!;

    /// <summary>Half the height of the passage.</summary>
    [Authored] private float offset = 1.5f;

    public void SetOffsetY(float offset)
    {
        columnTop.LocalPosition = new Vector3(0, offset, 0);
        columnBottom.LocalPosition = new Vector3(0, -offset, 0);
    }

    protected override void OnCreated() => SetOffsetY(offset);
}
