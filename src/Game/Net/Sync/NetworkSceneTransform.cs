using System.Numerics;
using MultiGame;

namespace Game;

/// <summary>
/// The movement of one character between the clients: sampled where this client drives it, replayed where it does not.
/// </summary>
public partial class NetworkSceneTransform
{
    /// <summary>From when times are counted that travel as small numbers.</summary>
    private static readonly DateTime st = new(2019, 4, 9, 1, 0, 0);

    private const double TimeUnit = 100;

    private readonly NetworkTransformSendData sendData = new();
    private readonly NetworkTransformInterpolate recvData = new();
    private readonly NetworkAirborneInterpolate airborneData = new();
    private NetworkSceneObject? _networkSceneObject;

    /// <summary>Nothing is told of the dead, so whoever rises tells where he is.</summary>
    private bool _wasDead;

    public bool IsNeedToSendTransform { get; set; }

    public Commander? commander { get; private set; }

    /// <summary>Whether this client drives the character.</summary>
    public bool HasAuthority => commander.Live() is not { } character || character.Stat.HasAuthority;

    private Transform TF => commander!.Transform;

    /// <summary>Seconds since a fixed day, in hundreds.</summary>
    public static float TimeSpanToFloat(DateTime dateTime) => (float)((dateTime - st).TotalSeconds / TimeUnit);

    public static DateTime FloatToTimeSpan(float spanTime) => st.AddSeconds(spanTime * TimeUnit);

    /// <summary>Begins where the character stands.</summary>
    public void InitializeState(NetworkSceneObject owner)
    {
        (_networkSceneObject, commander) = (owner, owner.GetCharacter());
        Reset(TF.Position, TF.WorldRotation.ToEuler().Y);
        airborneData.ResetData();
    }

    /// <summary>Runs once a frame, when everything has moved.</summary>
    public void Update()
    {
        if (!Global.IsInGame || !_networkSceneObject) return;
        if (HasAuthority && IsNeedToSendTransform) SendTransform(_wasDead);
        else InterpolateTransform();
        _wasDead = commander!.Battle.IsDeathState;
    }

    /// <summary>Puts the character somewhere at once, and lets all movement count from there.</summary>
    /// <param name="rotation">The heading in degrees.</param>
    public void ResetTransform(Vector3 position, float rotation)
    {
        Reset(position, rotation);
        commander.Live()?.SetPositionAndRotation(position, Rotation.FromEuler(0, rotation));
    }

    /// <summary>Takes a sample of the character when the others need one, or always when forced.</summary>
    public void SendTransform(bool force) => sendData.UpdateData(TF.Position, TF.WorldRotation.ToEuler().Y, force);

    /// <summary>The sample that waits; false when there is none.</summary>
    public bool ForSendServer(out TransformInfo sendServer)
    {
        sendServer = sendData.IsUpdate
            ? new TransformInfo(commander!.NetworkSceneId, sendData.Position, sendData.Speed, sendData.Rotation * Rotation.Radians)
            : default;
        return sendData.IsUpdate;
    }

    public void OnReconnected(int networkSceneId) { }

    private void Reset(Vector3 position, float rotation)
    {
        sendData.ResetData(position, rotation, this);
        recvData.ResetData(position, rotation, this);
    }
}
