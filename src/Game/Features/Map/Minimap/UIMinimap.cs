using System.Drawing;
using System.Numerics;
using Engine.UI;
using LevelDesign;
using TBL.ReferenceLevelTable;

namespace Game;

/// <summary>
/// An area from above, with an icon for everything worth finding: all of it at once, or a window that follows the own character.
/// The present area is shown with what lives in it, any other with the people and portals of its level.
/// </summary>
public sealed partial class UIMinimap : Component
{
    [Authored] private List<IconInfo> _iconInfos = [];

    /// <summary>The window; may be absent.</summary>
    [Authored] private Rect _maskTransform = null!;

    /// <summary>The picture, anchored in the window's middle.</summary>
    [Authored] private Rect _BGTransform = null!;

    /// <summary>How far the own character may get from the middle of a round window, which has no corners for it; 0 for any distance.</summary>
    [Authored] private float _reach;
    [Authored] private bool _entireMapView = true;
    [Authored] private bool _showOtherPC = true;
    [Authored] private UIMinimapArea _iconQuestAreaPrefab = null!;

    private readonly Rect[] _iconParents = new Rect[(int)IconType.Max];
    private readonly List<UIMinimapArea> _questAreaList = [];
    private List<LevelDesignDataManager.LDPortalInfo> _portalInfos = [];
    private Vector2 _BGOriginalPivot;
    private bool _minimapRotation;
    private eWorldType _worldType = eWorldType.NONE;
    private int _zoneId = -1;
    private int _levelType = -1;

    /// <summary>The map shows the area that the player is in.</summary>
    private bool _isLive;

    /// <summary>It was hidden, as lessons do, and has heard of nothing that happened meanwhile.</summary>
    private bool _isOutdated;

    /// <summary>Whom the map marks among its like.</summary>
    private Commander? _selected;

    /// <summary>None until an area is shown.</summary>
    public MinimapSetting? MinimapSetting { get; private set; }

    public MinimapTargetMonsterModule TargetMonsterModule { get; } = new();

    public Rect BGTransform => _BGTransform;

    public Vector2 BGSizeDelta => _BGTransform.Size;

    private static IngameSetting Ingame => Global.GameManager.IngameSetting;

    private static LevelDesignDataManager Design => Global.DataManager.LevelDesignData;

    /// <summary>Shows the area that the player is in; false when there is none.</summary>
    public bool InitializeFromCurrentMap()
    {
        Begin(Ingame.WorldType, Ingame.IngameID, Ingame.IngameLevelType);
        if (Level.Instance.Live()?.MinimapSettingData is not { } level || !Show(level)) return false;
        _isLive = true;
        InitializeCurrentObject();
        InitializeQuestIcons();
        return true;
    }

    /// <summary>Shows any area as it was designed; false when the tables know no map of it.</summary>
    public bool InitializeFromReferenceLevel(eWorldType worldType, int ingameId, int levelType)
    {
        Begin(worldType, ingameId, levelType);
        if (FindReference() is not { } row) return false;
        var reference = new MinimapSetting
        {
            MinimapBG = AreaPictures.Load(row),
            Center = new Vector3(row.MinimapCenterX, row.MinimapCenterY, row.MinimapCenterZ),
            Size = new Vector3(row.MinimapSizeX, row.MinimapSizeY, row.MinimapSizeZ),
        };
        if (!Show(reference)) return false;
        InitializeLevelDesignObject();
        return true;
    }

    /// <summary>Where a place of the world lies, from the picture's middle.</summary>
    public Vector2 CalcWorldToUIPos(Vector3 worldPosition) => MinimapSetting?.ToPicture(worldPosition, BGSizeDelta) ?? Vector2.Zero;

    public Vector2 CalcWorldToUISize(Vector3 worldSize) => MinimapSetting?.ToPictureSize(worldSize, BGSizeDelta) ?? Vector2.Zero;

    /// <summary>Marks where a kind of monster appears.</summary>
    public void SetPositionMonsters(int monsterID, List<LDSpawnObject> monsterSpawner) =>
        SetTargetMonster(MinimapTargetMonsterModule.TargetType.POSITION, monsterID, monsterSpawner);

    /// <summary>Marks the monsters of a kind that are about.</summary>
    public void SetChaseMonsters(int monsterID, List<LDSpawnObject> monsterSpawner) =>
        SetTargetMonster(MinimapTargetMonsterModule.TargetType.CHASE, monsterID, monsterSpawner);

    public void ClearTargetMonster() => TargetMonsterModule.Clear();

    protected override void OnCreated()
    {
        foreach (var type in s_iconOrder)
            _iconParents[(int)type] = new SceneObject(type.ToString(), _BGTransform) { Layer = _BGTransform.Owner.Layer }.AddComponent<Rect>().Stretch();
        _BGOriginalPivot = _BGTransform.Pivot;
    }

    protected override void OnEnabled()
    {
        foreach (var (listener, kind) in Listeners) Global.EventTriggerManager.AddListener(listener, kind);
    }

    protected override void OnDisabled()
    {
        foreach (var (listener, kind) in Listeners) Global.EventTriggerManager?.DetachListener(listener, kind);
        ClearTargetMonster();
        _isOutdated = _isLive;
    }

    private (QXEventTrigger, QXEventTriggerType)[] Listeners =>
    [
        (OnCharacterCreated, QXEventTriggerType.CharacterCreated),
        (OnPropCreated, QXEventTriggerType.PropCreated),
        (OnGuildMineWarStart, QXEventTriggerType.GuildMineWarStart),
        (OnMinimapQuestIconChanged, QXEventTriggerType.MinimapQuestIconChanged),
        (OnMinimapQuestAreaCreate, QXEventTriggerType.MinimapQuestAreaCreated),
        (OnMinimapQuestAreaChanged, QXEventTriggerType.MinimapQuestAreaChanged),
        (OnMinimapQuestAreaRemove, QXEventTriggerType.MinimapQuestAreaRemove),
    ];

    private void Begin(eWorldType worldType, int zoneId, int levelType)
    {
        ClearAllIcons();
        (_worldType, _zoneId, _levelType) = (worldType, zoneId, levelType);
        (MinimapSetting, _isLive, _isOutdated) = (null, false, false);
        if (_BGTransform.GetComponent<RawImage>() is { } picture) picture.Enabled = false;
    }

    private ReferenceTable? FindReference() => AreaPictures.Find(WorldKinds.Of(_worldType).FindEntrance(_zoneId, _levelType)?.Area?.Path_ID);

    /// <summary>The texture always covers a square; a window shows only the part of it that belongs to the area.</summary>
    private bool Show(MinimapSetting area)
    {
        if (_BGTransform.GetComponent<RawImage>() is not { } picture) return false;
        var side = MathF.Max(area.Size.X, area.Size.Z);
        var size = _entireMapView ? new Vector3(side, area.Size.Y, side) : area.Size;
        MinimapSetting = new MinimapSetting { MinimapBG = area.MinimapBG, Center = area.Center, Size = size, MinimapSizeUnit = area.MinimapSizeUnit };
        _portalInfos = Design.GetPortalList(_worldType, _zoneId, _levelType);

        var shown = new Vector2(size.X, size.Z) / side;
        picture.Texture = area.MinimapBG;
        picture.Enabled = area.MinimapBG != null;
        picture.Part = new RectangleF((1 - shown.X) / 2, (1 - shown.Y) / 2, shown.X, shown.Y);
        if (_maskTransform == null) return true;
        var window = _maskTransform.Size;
        _BGTransform.AnchoredPosition = Vector2.Zero;
        _BGTransform.SetSize(_entireMapView ? window : new Vector2(size.X, size.Z) / area.MinimapSizeUnit * MathF.Max(window.X, window.Y));
        return true;
    }

    private void SetTargetMonster(MinimapTargetMonsterModule.TargetType type, int monsterID, List<LDSpawnObject> monsterSpawner) =>
        TargetMonsterModule.SetTarget(type, monsterID, this, monsterSpawner, Design.GetSpawnGroupList(_worldType, _zoneId, _levelType));
}
