namespace Engine.UI;

public sealed partial class ListView
{
    private const float GlideSeconds = 0.1f;
    private const float SlowEnough = 250;

    private int? _snapTarget;
    private float _restsAt = float.NaN;

    /// <summary>Lets the list always come to rest with a row at the beginning of the view.</summary>
    public bool Snaps { get; set; }

    /// <summary>The row that the list glides to, or rests at; setting one makes it glide there.</summary>
    public int SnapTarget
    {
        get => _snapTarget ?? NearestRow;
        set
        {
            _snapTarget = Count < 0 ? value : Math.Clamp(value, 0, Math.Max(0, Count - 1));
            _restsAt = float.NaN;
            ScrollView.StopMoving();
        }
    }

    /// <summary>The list came to rest at a row.</summary>
    public event Action<ListView, ListItem>? SnapFinished;

    private int NearestRow
    {
        get
        {
            var row = _lengths.RowAt(Scrolled);
            return Scrolled - _lengths.Start(row) > _lengths.Length(row) / 2 && (Count < 0 || row < Count - 1) ? row + 1 : row;
        }
    }

    private void FollowSnap()
    {
        if (!Snaps && _snapTarget is null || Count == 0) return;
        if (ScrollView.IsDragging)
        {
            (_snapTarget, _restsAt) = (null, float.NaN);
            return;
        }
        if (Scrolled == _restsAt) return;
        if (_snapTarget is null)
        {
            if (MathF.Abs(ScrollView.Velocity[Axis]) > SlowEnough) return;
            _snapTarget = NearestRow;
            ScrollView.StopMoving();
        }
        Glide(_snapTarget.Value);
    }

    private void Glide(int index)
    {
        var goal = _lengths.Start(index);
        if (Count >= 0) goal = MathF.Min(goal, MathF.Max(0, _lengths.Total - Gap - ViewLength));
        var left = goal - Scrolled;
        if (MathF.Abs(left) > 0.5f)
        {
            Scrolled += left * (1 - MathF.Exp(-Clock.UnscaledDelta / GlideSeconds));
            return;
        }
        Scrolled = goal;
        Draw();
        (_snapTarget, _restsAt) = (null, Scrolled);
        if (FindShown(index) is { } item) SnapFinished?.Invoke(this, item);
    }
}
