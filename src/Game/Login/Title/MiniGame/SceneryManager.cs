using System.Numerics;

namespace MiniGame;

/// <summary>What moves past the moth: the ground, the hills behind it and what drifts in the sky.</summary>
public sealed partial class SceneryManager : Component
{
    /// <summary>The left end of the scene, where everything that moves begins anew at the right.</summary>
    internal const float LeftEnd = -12;

    public float groundScrollSpeed = -1.5f;
    public float landscapeScrollSpeed = -1;
    public float cloudScrollSpeed = -1.3f;

    /// <summary>In their order from the left.</summary>
    public GroundTile[] groundTiles = [];
    public LandscapeTile[] landscapeTiles = [];

    [Authored] private SceneObject[] cloudTemplates = [];
    [Authored] private int cloudPoolSize = 10;

    /// <summary>Seconds between two clouds.</summary>
    [Authored] private float cloudSpawnRate = 3;
    [Authored] private float cloudSpawnMin = -1;
    [Authored] private float cloudSpawnMax = 3.5f;

    private readonly List<CloudTile> cloudList = [];
    private Vector2 cloudPoolPosition;
    private int currentCloudNum;
    private float timeSinceLastSpawned;

    /// <summary>Where idle clouds wait, out of sight.</summary>
    public Vector2 CloudPoolPosition => cloudPoolPosition;

    public void SetEnableGround(bool enabled)
    {
        foreach (var tile in groundTiles) tile.SetEnableCollider(enabled);
    }

    protected override void OnStarted()
    {
        cloudPoolPosition = new Vector2(15, -2.5f);
        for (var i = 0; i < cloudPoolSize; i++)
        {
            var cloud = cloudTemplates[Dice.Range(0, 2)].Copy(Transform);
            cloud.SetActive(true);
            cloudList.Add(cloud.GetComponent<CloudTile>()!);
            cloudList[i].RepositionCloud(cloudPoolPosition.X, cloudPoolPosition.Y, false);
        }
    }

    protected override void OnFrame()
    {
        timeSinceLastSpawned += Clock.Delta;
        if (timeSinceLastSpawned < cloudSpawnRate) return;
        timeSinceLastSpawned = 0;
        var at = cloudPoolPosition + new Vector2(Dice.Range(-2f, 2f), Dice.Range(cloudSpawnMin, cloudSpawnMax));
        cloudList[currentCloudNum].RepositionCloud(at.X, at.Y, true);
        currentCloudNum = (currentCloudNum + 1) % cloudList.Count;
    }
}
