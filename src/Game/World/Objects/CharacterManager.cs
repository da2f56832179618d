using System.Numerics;
using MultiGame;

namespace Game;

/// <summary>
/// Makes the bodies of characters. Models of players and monsters are kept when their character goes, and serve the next of their
/// kind until the level ends.
/// </summary>
public sealed partial class CharacterManager : GlobalManager<CharacterManagerSetting>
{
    /// <summary>The models that nobody wears, by their row of the bodies' table, the one waiting longest first.</summary>
    private readonly Dictionary<int, List<SceneObject>> _ObjectList = [];

    public override void OnAppStart(ManagerSetting? managerSetting)
    {
        base.OnAppStart(managerSetting);
        CreateRootObject("CharacterManager");
    }

    public override void OnAppEnd() => DestroyRootObject();

    public override void OnLevelEnd()
    {
        foreach (var models in _ObjectList.Values)
            foreach (var model in models) EngineObject.DestroyNow(model);
        _ObjectList.Clear();
    }

    /// <summary>Takes a model from the pool, or makes one from the template of a key; none when there is no such template.</summary>
    public SceneObject? LoadResource(int tblID, string path)
    {
        if (TakePooled(tblID) is not { } model) return Global.AssetBundleManager.LoadAssetByKey<SceneObject>(path).Live()?.Copy(Vector3.Zero, Quaternion.Identity);
        var transform = model.Transform;
        transform.SetParent(null);
        model.JoinActiveScene();
        transform.LocalScale = Vector3.One;
        transform.LocalRotation = Quaternion.Identity;
        model.SetActive(true);
        return model;
    }

    /// <summary>Keeps a model for the next body of its kind.</summary>
    public void ReleaseActorObject(int tblID, SceneObject? actorObject)
    {
        if (actorObject == null) return;
        if (!_ObjectList.TryGetValue(tblID, out var models)) _ObjectList.Add(tblID, models = []);
        if (!models.Contains(actorObject)) models.Add(actorObject);
        actorObject.Transform.SetParent(RootObject!.Transform);
        actorObject.SetActive(false);
    }

    /// <summary>Loads the template of a key, so that the first body of its kind costs no time.</summary>
    public void Preload(int tblID, string path) => Global.AssetBundleManager.LoadAssetByKey<SceneObject>(path);

    private SceneObject? TakePooled(int tblID)
    {
        if (!_ObjectList.TryGetValue(tblID, out var models)) return null;
        while (models.Count > 0)
        {
            var model = models[0];
            models.RemoveAt(0);
            if (model) return model;
        }
        return null;
    }
}
