using System.Numerics;
using Engine.Tweens;
using Engine.UI;

namespace Game;

/// <summary>
/// A number or a word that rises from a character and follows it. Its tweens last as long as it does. It looks for a place where it
/// covers no other text.
/// </summary>
[StepOrder(200)]
public partial class TextEffectWidget : UIComponent
{
    /// <summary>Metres above the feet.</summary>
    private const float Height = 2;

    /// <summary>In a cut scene texts are larger and stay longer.</summary>
    private const float CutsceneLife = 2;
    private const float CutsceneSize = 3;

    /// <summary>How many places a text looks at before it takes the best of them.</summary>
    private const int Tries = 4;

    [Authored] private TextGraphic? _text;

    /// <summary>What becomes of white; the callers' colours mean what a text says, not its kind.</summary>
    [Authored] private Color _tint = Color.White;

    /// <summary>Seconds.</summary>
    public float lifeTime = 0.5f;

    /// <summary>Begins somewhere near the character instead of right above it.</summary>
    public bool isRandomStartPosition = true;

    // How far away a random place may be, and what is added to it.
    [Authored] private float _randomMinPositon = -40;
    [Authored] private float _randomMaxPositon = 40;
    [Authored] private Vector2 _offsetX;

    /// <summary>The size of who is farthest away, and of who stands before the camera.</summary>
    public float minScale = 0.3f;
    public float maxScale = 0.7f;

    /// <summary>Whoever is farther away is no smaller.</summary>
    public float maxDistance = 200;

    private readonly List<Tweener> _tweeners = [];
    private RecycleObject? _recycleObject;
    private Vector2 _scatter;
    private float _age;

    /// <summary>Whom the text follows.</summary>
    public Transform? Target { get; private set; }

    public string Text
    {
        get => _text ? _text.Text : "";
        set
        {
            if (_text) _text.Text = value;
        }
    }

    public Color TextColor
    {
        get => _text ? _text.Color : Color.White;
        set
        {
            if (_text) _text.Color = value;
        }
    }

    public bool IsCutsceneEffect
    {
        get;
        set
        {
            if (field == value) return;
            field = value;
            Play();
        }
    }

    private float Life => lifeTime * (IsCutsceneEffect ? CutsceneLife : 1);

    public void Init(string text, Color color, Transform owner, float lifetime)
    {
        (Text, TextColor, Target) = (text, color * _tint, owner);
    }

    /// <summary>Begins to rise.</summary>
    public void Initialize()
    {
        _age = 0;
        Play();
        if (Camera.Main.Live() is not { } camera || Target == null) return;
        var place = PlaceOf(Target, camera, out _);
        _scatter = isRandomStartPosition ? FindRoom(place) : Vector2.Zero;
        Transform.LocalPosition = new Vector3(place + _scatter, 0);
    }

    public void GiveBack()
    {
        if (_recycleObject) _recycleObject.Destroy(isImmediately: true);
        else EngineObject.Destroy(Owner);
    }

    protected override void OnCreated()
    {
        _recycleObject = GetComponent<RecycleObject>();
        Owner.GetComponentsInChildren(_tweeners, includeInactive: true);
    }

    protected override void OnLateFrame()
    {
        _age += Clock.Delta;
        if (_age > Life || Target == null || !Target.Owner.Active) GiveBack();
        else if (Camera.Main.Live() is { } camera) Follow(Target, camera);
    }

    private void Play()
    {
        if (_text) _text.Transform.LocalScale = new Vector3(IsCutsceneEffect ? CutsceneSize : 1);
        foreach (var tweener in _tweeners)
        {
            tweener.Duration = Life;
            tweener.Rewind();
            tweener.Play();
        }
    }

    private void Follow(Transform target, Camera camera)
    {
        var place = PlaceOf(target, camera, out var isSeen);
        Transform.LocalPosition = new Vector3(place + _scatter, 0);
        var distance = Vector3.Distance(target.Position, camera.Transform.Position);
        Transform.LocalScale = new Vector3(isSeen ? float.Lerp(maxScale, minScale, Math.Min(1, distance / maxDistance)) : 0);
    }

    private Vector2 PlaceOf(Transform target, Camera camera, out bool isSeen)
    {
        var screen = new PlateScreen(camera, (Rect)Transform.Parent!);
        var pixel = screen.PixelOf(target.Position + Vector3.UnitY * Height);
        isSeen = pixel.Z > 0;
        return screen.ToPage(new Vector2(pixel.X, pixel.Y));
    }

    private Vector2 FindRoom(Vector2 place)
    {
        var (best, room) = (Vector2.Zero, -1f);
        for (var i = 0; i < Tries; i++)
        {
            var scatter = new Vector2(Dice.Range(_randomMinPositon, _randomMaxPositon), Dice.Range(_randomMinPositon, _randomMaxPositon)) + _offsetX;
            var around = RoomAround(place + scatter);
            if (around > room) (best, room) = (scatter, around);
        }
        return best;
    }

    /// <summary>How far away the next text is, squared; as texts are wide, ways to the side count half.</summary>
    private float RoomAround(Vector2 place)
    {
        var room = float.MaxValue;
        foreach (var other in Transform.Parent!.Children)
        {
            if (ReferenceEquals(other, Transform) || !other.Owner.ActiveSelf) continue;
            var way = other.LocalPosition + other.GetChild(0).LocalPosition - new Vector3(place, 0);
            room = MathF.Min(room, way.X * way.X / 4 + way.Y * way.Y);
        }
        return room;
    }
}
