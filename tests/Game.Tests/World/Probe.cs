/*
 * Records updates and ends in order, so that tests can compare what the registry did. The hook in
 * Also runs inside those calls, which lets a test throw or ask for further destruction at that
 * very moment.
 */
using MultiGame;

namespace Game.Tests.World;

/// <summary>A world object that writes down what is done to it.</summary>
public partial class Probe : QXObject
{
    public List<string> Calls { get; } = [];

    public bool Refuses { get; set; }

    /// <summary>What else happens when it is updated or ended.</summary>
    public Action<string>? Also { get; set; }

    public static Probe Make(string name = "Probe") => new SceneObject(name).AddComponent<Probe>();

    public override bool OnCreate(IObjectInfo info) => base.OnCreate(info) && !Refuses;

    public override void OnUpdate(float deltaTime) => Hear("update");

    public override void Destroy()
    {
        // Comes before the base class, so the hook meets an object that is not yet torn down, and
        // a hook that throws keeps base.Destroy from running.
        Hear("end");
        base.Destroy();
    }

    private void Hear(string call)
    {
        // Written before the hook runs, so a call that throws is still on the list.
        Calls.Add(call);
        Also?.Invoke(call);
    }

    public sealed record Info(int SceneId = -1, eObjectType Type = eObjectType.PROP, int Row = 1) : IObjectInfo
    {
        public int GetNetworkSceneID() => SceneId;

        public eObjectType GetObjectType() => Type;

        public int GetTblID() => Row;

        public string GetControllerPath() => "";
    }
}
