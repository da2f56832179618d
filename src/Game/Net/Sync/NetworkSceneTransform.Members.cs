using System.Numerics;
using MultiGame;

namespace Game;

/// <summary>The movement of one character between the clients.</summary>
public partial class NetworkSceneTransform
{
    public bool IsNeedToSendTransform { get; set; }

    /// <summary>Whether this client drives the character.</summary>
    public bool HasAuthority => true;

    public void InitializeState(NetworkSceneObject owner, eWorldType battleType) => Unbuilt.Tell();

    public void Update() => Unbuilt.Tell();

    /// <summary>Puts the character somewhere at once, also for the movement that follows.</summary>
    /// <param name="rotation">The heading in degrees.</param>
    public void ResetTransform(Vector3 position, float rotation) => Unbuilt.Tell();

    /// <summary>Takes a sample of the character when the others need one, or always when forced.</summary>
    public void SendTransform(bool force) => Unbuilt.Tell();

    /// <summary>The sample that waits; false when there is none.</summary>
    public bool ForSendServer(out TransformInfo sendServer)
    {
        Unbuilt.Tell();
        sendServer = default;
        return false;
    }

    /// <summary>A monster began to act somewhere.</summary>
    /// <param name="eulerY">The heading in degrees.</param>
    public void ProcessAnimState(int stateHash, float normalizedTime, Vector3 pos, float eulerY) => Unbuilt.Tell();

    /// <summary>The body's height over the ground changed.</summary>
    public void ProcessAirborne(float positionY) => Unbuilt.Tell();

    public static void HandleTransform(int networkSceneId, TransformInfo transInfo) => Unbuilt.Tell();

    public static void HandleDirectionalMove(TransformInfo transInfo, int animHash) => Unbuilt.Tell();

    public static void HandleProcessPointToPoint(PointToPointTransform transInfo, int animHash) => Unbuilt.Tell();

    public static void HandleProcessPathListMove(PathListTranform transInfo) => Unbuilt.Tell();
}
