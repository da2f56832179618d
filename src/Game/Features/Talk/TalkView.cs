namespace Game;

/// <summary>Stands where the camera goes while people talk of what it sees from there: wherever the player is, that is in the picture.</summary>
public sealed partial class TalkView : Component
{
    /// <summary>The camera turns about a point so far before it.</summary>
    private const float Ahead = 1;

    /// <summary>The group of its lines.</summary>
    [Authored] private int _conversation;

    /// <summary>None for most conversations.</summary>
    public static TalkView? Of(int conversation) => Scenes.FindComponents<TalkView>().Find(view => view._conversation == conversation);

    public void Show(QXFollowCamera camera, float seconds)
    {
        var (point, pitch) = (Transform.Position + Transform.Forward * Ahead, MathF.Asin(-Transform.Forward.Y) * Rotation.Degrees);
        camera.StartCutSceneMode(seconds, seconds, point, point + Transform.Forward with { Y = 0 }, pitch, pitch, 0, 0, Ahead, Ahead);
    }
}
