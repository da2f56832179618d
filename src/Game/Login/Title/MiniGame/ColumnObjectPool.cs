/*
 * Copies the column template a fixed number of times and reuses the copies in turn, so nothing is
 * created during a run. MiniGameManager calls Init before a run and switches the colliders on for
 * its length. While a run is on, OnFrame puts the next column at the right every spawnRate
 * seconds; between runs ResetColumnPosition parks them all.
 */
using System.Numerics;

namespace MiniGame;

/// <summary>A few columns that come again and again, each time at another height.</summary>
public sealed partial class ColumnObjectPool : Component
{
    [Authored] private SceneObject column = null!;
    [Authored] private SceneryManager scenery = null!;
    [Authored] private int columnPoolSize = 5;

    /// <summary>Seconds between two columns.</summary>
    [Authored] private float spawnRate = 3;
    [Authored] private float columnOffsetY = -3;
    [Authored] private float columnMin = -1;
    [Authored] private float columnMax = 3.5f;
    [Authored] private float spawnXPosition = 10;

    /// <summary>Where idle columns wait, out of sight.</summary>
    [Authored] private Vector2 objectPoolPosition = new(-15, -25);

    private readonly List<BoxCollider2D> _colliders = [];
    private SceneObject[]? columns;
    private int currentColumn;
    private float timeSinceLastSpawned;

    internal IReadOnlyList<SceneObject> All => columns ?? [];

    public void Init()
    {
        // InitGame calls this before every run, but the copies are made only once; later calls
        // move nothing.
        if (columns is not null) return;
        timeSinceLastSpawned = 0;
        columns = new SceneObject[columnPoolSize];
        for (var i = 0; i < columns.Length; i++)
        {
            columns[i] = column!.Copy(scenery!.Transform);
            columns[i].SetActive(true);
            // Collected once, inactive ones included, so that SetEnableColumn reaches all of them
            // without a search.
            _colliders.AddRange(columns[i].GetComponentsInChildren<BoxCollider2D>(includeInactive: true));
        }
        ResetColumnPosition();
    }

    public void ResetColumnPosition()
    {
        foreach (var one in All) Place(one, objectPoolPosition);
    }

    public void SetEnableColumn(bool enabled)
    {
        foreach (var collider in _colliders) collider.Enabled = enabled;
    }

    protected override void OnFrame()
    {
        if (columns is null) return;
        // Time counts between runs as well, so after a pause of spawnRate or longer the first
        // column comes at once.
        timeSinceLastSpawned += Clock.Delta;
        if (MiniGameManager.Instance is not { IsPlaying: true } || timeSinceLastSpawned < spawnRate) return;
        timeSinceLastSpawned = 0;
        // With the preset values the height lies between -1 - 3 = -4 and 3.5 - 3 = 0.5.
        Place(columns[currentColumn], new Vector2(spawnXPosition, Dice.Range(columnMin, columnMax) + columnOffsetY));
        // With five columns the order is 0, 1, 2, 3, 4, 0. Each is taken again after 5 * 3 = 15
        // seconds and must have left the view by then.
        currentColumn = (currentColumn + 1) % columns.Length;
    }

    private static void Place(SceneObject column, Vector2 at) => column.Transform.Position = new Vector3(at, 0);
}
