/*
 * Offers templates fields, properties and callbacks to fill, and lets tests see the outcome. Its
 * methods log to one static list, which callbacks and delayed calls reach by method name, while
 * Private exposes the fields that tests could not read otherwise.
 */
using System.Numerics;
using Maths;

namespace Engine.Tests.Templates;

/// <summary>A component with a field of every kind that templates know.</summary>
public partial class Panel : Component
{
    /// <summary>
    /// Shared by all panels and kept between tests, so a test must clear it first.
    /// </summary>
    public static readonly List<string> Calls = [];

    [Authored] private float _speed = 0.5f;
    /// <summary>
    /// Templates may write this as title or as also.
    /// </summary>
    [Authored("also")] private string _title = "none";
    /// <summary>
    /// Not authored, so it stays 7 until Hide runs.
    /// </summary>
    private int _hidden = 7;

    public DayOfWeek Day;
    public Vector3 Offset;
    public Color Tint = Color.White;
    public Curve Fade = Curve.Linear;
    public Gradient? Glow;
    public SceneObject? Target;
    public Panel? Other;
    public Texture? Picture;
    public int[] Numbers = [];
    public List<SceneObject> Parts = [];
    public List<Step> Steps = [];
    public Step First = new();
    public int? Limit;
    public readonly Callbacks Clicked = new();

    public Callbacks<float> Moved { get; } = new();

    public bool Shown { get; set; }

    public int Reached { get; private set; }

    public (float Speed, string Title, int Hidden) Private => (_speed, _title, _hidden);

    public void Hide() => _hidden++;

    public void Close(bool now = false) => Calls.Add($"{Name} close {now}");

    public void Move(float value) => Calls.Add($"{Name} move {value}");

    protected override void OnCreated() => Calls.Add($"{Name} created {_title}");

    protected override void OnStarted() => CallLater(nameof(Reach), 0.1f);

    private void Reach() => Reached++;
}
