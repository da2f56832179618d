using System.Numerics;

namespace Game;

/// <summary>
/// The registry of everything that lives in the world: makes objects from their templates, drives them, finds them, delivers
/// messages to them and ends them, at once or at the beginning of the next frame.
/// </summary>
public sealed partial class ObjectManager : GlobalManager<CharacterManagerSetting>
{
    private const string basePath = "Prefabs/";

    /// <summary>New objects stand far below the world until somebody places them.</summary>
    private static readonly Vector3 s_outOfSight = new(0, -2000, 0);

    /// <summary>The classes that objects can be made of.</summary>
    private static readonly string[] s_classes =
    [
        "Actor", "Airplane", "DestroyProp", "InteractProp", "InteractProp2", "PortalProp", "Monster", "NonPlayer", "Player", "Prop",
        "AbilityProp", "UIPopup", "TriggerObject", "Mercenary", "GuardianRunner",
    ];

    /// <summary>The next number; numbers are never used again while the program runs.</summary>
    private static int uid;

    /// <summary>The templates by their paths, with none for a missing one.</summary>
    private readonly Dictionary<string, SceneObject?> m_kContainer0 = [];

    private readonly Dictionary<int, QXObject> m_kContainer1 = [];

    /// <summary>Who is to end at the beginning of the next frame.</summary>
    private readonly List<QXObject> m_kRemoveList = [];

    public override void OnAppStart(ManagerSetting? managerSetting)
    {
        base.OnAppStart(managerSetting);
        CreateRootObject("ObjectManager");
        foreach (var name in s_classes) LoadAsset(name);
    }

    public override void OnAppEnd()
    {
        OnDestroy();
        DestroyRootObject();
    }

    /// <summary>Loads the template of a class, which may happen once.</summary>
    public void LoadAsset(string path) =>
        m_kContainer0.Add(basePath + path, Global.ResourceManager.LoadAsset<SceneObject>(basePath + path, isResourceLoad: true));

    /// <summary>Makes an object from the template of a class and registers it; none when there is no template or it cannot begin.</summary>
    public QXObject? Create(string className, IObjectInfo objectInfo)
    {
        var created = CreateInstance(objectInfo, m_kContainer0.GetValueOrDefault(basePath + className));
        if (created) Register(created);
        return created;
    }

    /// <summary>Makes an object that the registry does not know.</summary>
    public static QXObject? CreateInstance(IObjectInfo info, SceneObject? spAsset)
    {
        if (spAsset == null) return null;
        var copy = spAsset.Copy(s_outOfSight, Quaternion.Identity);
        if (copy.GetComponent<QXObject>() is { } created)
        {
            if (created.OnCreate(info)) return created;
            Log.Warning("ObjectMgr:CreateInstance OnCreate 실패");
        }
        EngineObject.DestroyNow(copy);
        return null;
    }

    internal void Register(QXObject created)
    {
        created._id = uid++;
        m_kContainer1.Add(created._id, created);
    }
}
