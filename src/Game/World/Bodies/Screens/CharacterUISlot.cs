using System.Numerics;
using DB.game;
using Engine.UI;

namespace Game;

/// <summary>Shows a character in a screen: it is seen by a camera of its own, and can be turned, looked over, neared and tapped.</summary>
public sealed partial class CharacterUISlot : Component
{
    public Camera? _Camera;
    public Rect? CharacterCanvasRectTrans;
    public CharacterUISlotData? CharacterUISlotData;
    public CharacterTouchReaction? CharacterTouchReaction;

    /// <summary>Draws the body once more, mirrored in the floor.</summary>
    public bool _useReflect;

    public void Initialize(Vector2 offset, Vector3 rotation) => Unbuilt.Tell();

    /// <param name="characterindex">The body's row of paths.</param>
    public void Init(ActorObject body, int characterindex) => Unbuilt.Tell();

    public void InitGuardian(eCharacterClassType classType, t_guardian? equippedGuardian) => Unbuilt.Tell();

    public void UpdateTransform() => Unbuilt.Tell();

    public void SetBackGround(SceneObject? background) => Unbuilt.Tell();

    /// <summary>Fits the canvas to the texture that the camera draws to.</summary>
    public void RefreshCanvas() => Unbuilt.Tell();

    /// <summary>Turns the body by a way of the pointer.</summary>
    public void OnDrag(Vector2 distance) => Unbuilt.Tell();
}
