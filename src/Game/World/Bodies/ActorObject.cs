using System.Numerics;

namespace Game;

/// <summary>
/// The visible body of a character: a model, dressed with parts. Creating it loads the model at once, but mostly dresses it over the
/// following frames; <see cref="LodaedPartCallBack"/> tells when it is complete.
/// </summary>
public sealed partial class ActorObject : QXAVObject
{
    /// <summary>One bit for each layer of bodies that stand in a world, not on a screen's stage.</summary>
    public const int WorldLayers = 1 << (int)eObjectLayer.Friend | 1 << (int)eObjectLayer.Enemy | 1 << (int)eObjectLayer.Mercenaries | 1 << (int)eObjectLayer.Guardian;

    /// <summary>What it wears; none for a body without parts.</summary>
    public CharacterAppearanceInfo? appearInfo { get; set; }

    public CharacterAnimation _animationModule = null!;
    public CharacterRootPart _partsModule = null!;

    /// <summary>The model's place under the body.</summary>
    public Vector3 actorOffeset;

    private Animator? _animator;
    private string _controllerPath = "";
    private ActorAnimEvent? _animEvent;

    /// <summary>The model.</summary>
    private SceneObject? _avObject;

    private bool _isDestroyed;

    /// <summary>It has put on everything it was to wear.</summary>
    public Action? LodaedPartCallBack { get; set; }

    /// <summary>It is set up, perhaps still undressed; false when there is no model.</summary>
    public Action<bool>? CompleteCallBack { get; set; }

    /// <summary>A body that this client moves has entered a state: its path's hash, its name's hash, how far it has played.</summary>
    public Action<int, int, float>? AnimStateChangeCallBack { get; set; }

    /// <summary>The model comes from the pool and goes back to it.</summary>
    public bool IsCache { get; private set; }

    public eObjectLayer _layer { get; private set; }

    public override bool OnCreate(IObjectInfo info)
    {
        if (!base.OnCreate(info) || info is not ActorObjectInfo actorInfo) return false;
        (_layer, useOptimize, partsLoadAsync) = (actorInfo._layer, actorInfo._useOptimize, actorInfo._partsLoadAsync);
        if (!TBL.PathInfoTable.CharacterPath.Map_.TryGetValue(tableIDX, out var row))
        {
            Log.Error("케릭터 패스 테이블의 정보를 구할수 없음.");
            return false;
        }
        _controllerPath = info.GetControllerPath() is { Length: > 0 } given ? given : row.PreviewControllerPath;
        appearInfo = actorInfo._appearInfo;
        IsCache = actorInfo._isCache;
        actorOffeset = Vector3.Zero;
        _resourceObject = IsCache ? Global.CharacterManager.LoadResource(tableIDX, row.Path) : LoadResource(row.Path);
        InitResourceObject();
        Loaded = true;
        return true;
    }

    public override void OnAsyncLoadCompleted(AsyncOperation? obj, bool success)
    {
        Loaded = true;
        if (obj is not { Done: true })
        {
            Log.Error("actor 오브젝트가 로딩이 실패 했다");
            return;
        }
        if (!success) return;
        base.OnAsyncLoadCompleted(obj, success);
        InitResourceObject();
    }

    /// <summary>Puts the loaded model under the body and sets it up.</summary>
    public void InitResourceObject()
    {
        if (_resourceObject == null)
        {
            CompleteCallBack?.Invoke(false);
            return;
        }
        _avObject = _resourceObject;
        _avObject.SetActive(true);
        _avObject.Transform.SetParent(TF, keepWorld: false);
        _avObject.Transform.LocalPosition = actorOffeset;
        _animEvent = _avObject.GetComponent<ActorAnimEvent>();
        _animator = _avObject.GetComponent<Animator>();
        if ((WorldLayers >> (int)_layer & 1) != 0) AddShadow();
        ModuleSetting();
    }

    public void ModuleSetting()
    {
        if (_animationModule)
        {
            _animationModule.SetOwner(this);
            _animationModule.Init(_animator, _animEvent, _controllerPath);
        }
        if (_partsModule)
        {
            _partsModule.SetOwner(this);
            _partsModule.Initialize();
        }
        CollectBroken();
        if (useOptimize) InitTransformOptimize();
        _animationModule.Live()?.PathToObject();
        InitAnchor();
        Dress();
        ReattachBroken();
        CompleteCallBack?.Invoke(true);
    }

    private void AddShadow()
    {
        var shadow = new SceneObject("Shadow", TF) { Layer = (int)_layer }.AddComponent<RoundShadow>();
        shadow.Body = _avObject!.GetComponentInChildren<SkinnedMeshRenderer>();
        shadow.Radius *= _animator.Live()?.BodySize ?? 1;
    }

    /// <summary>The source of what happens during the model's movements.</summary>
    public ActorAnimEvent? GetAnimEvent() => _animEvent;

    /// <summary>Whoever heard the model's events no longer does; the pool hands it to others.</summary>
    public void Init()
    {
        if (_animEvent == null) return;
        _animEvent.AniEvent1Int = null;
        _animEvent.AniEvent1Float = null;
        _animEvent.AniEvent0String = null;
        _animEvent.AniEvent1String = null;
    }

    public override void Destroy()
    {
        if (_isDestroyed) return;
        _isDestroyed = true;
        base.Destroy();
        var isWhole = !brokenObjects.Exists(IsOff);
        ClearBrokenParts();
        if (IsCache)
        {
            EndTransformOptimize();
            // It may have left while one looked through it, or have stood in the light of a screen.
            _partsModule.Live()?.Fade(1);
            _partsModule.Live()?.DisableUserLight();
            _partsModule.Live()?.OnRelease();
            _partsModule.Live()?.RemovePartsAll();
        }
        Init();
        if (!IsCache || !isWhole || _avObject == null) return;
        Global.CharacterManager.ReleaseActorObject(tableIDX, _avObject);
        _resourceObject = null;
    }
}
