using System.Numerics;

namespace Engine.UI;

/// <summary>Shows one of several options and opens a list of all when it is tapped.</summary>
public partial class DropDown : Selectable, IPointerClick
{
    private const float MostRows = 7;

    private readonly List<SceneObject> _opened = [];
    private int _value;
    private List<string> _options = [];

    public List<string> Options
    {
        get => _options;
        set
        {
            _options = value;
            ShowCaption();
        }
    }

    /// <summary>The number of the chosen option. Choosing the same again does not notify.</summary>
    public int Value
    {
        get => _value;
        set => Set(value, notify: true);
    }

    public TextGraphic? Caption { get; set; }

    /// <summary>The original of the list: it holds the object of <see cref="Item"/> and stays hidden.</summary>
    public Rect? Template { get; set; }

    /// <summary>The original of a row, a toggle with a text below it.</summary>
    public Toggle? Item { get; set; }

    public Callbacks<int> OnValueChanged { get; } = new();

    public bool IsOpen => _opened.Count > 0;

    public void SetSilently(int value) => Set(value, notify: false);

    public void SetOptions(IEnumerable<string> options) => Options = [.. options];

    public virtual void OnPointerClick(PointerEvent pointer)
    {
        if (!ActiveAndEnabled || !IsInteractable) return;
        if (IsOpen) Close();
        else Open();
    }

    public void Open()
    {
        if (IsOpen || Template.Live() is not { } template || Item.Live() is not { } item || Root is not { } root) return;
        item.Owner.SetActive(false);
        // A tap beside the list only closes it.
        var cover = root.Add<Image>("Cover");
        cover.Rect.Stretch();
        cover.Color = default;
        cover.Owner.AddComponent<Button>().OnClick.Add(Close);
        _opened.Add(cover.Owner);

        var list = template.Copy(template.Parent);
        _opened.Add(list.Owner);
        list.Owner.SetActive(true);
        Fill(list, item);
        MoveAbove(list, root);
    }

    /// <summary>Takes the list out of everything that could cover or cut it, and opens it upwards when there is no room below.</summary>
    private void MoveAbove(Rect list, Rect root)
    {
        var (place, size) = (list.Position, list.Size);
        list.SetParent(root);
        list.SetAnchors(new Vector2(0.5f), new Vector2(0.5f));
        list.SizeDelta = size;
        list.Position = place;
        var bottom = root.ToLocal(list.ToWorld(new Vector3(list.Min, 0))).Y;
        if (bottom >= root.Min.Y) return;
        var top = root.ToLocal(Rect.ToWorld(new Vector3(Rect.Max, 0))).Y;
        list.AnchoredPosition += new Vector2(0, top - bottom);
    }

    public void Close()
    {
        foreach (var part in _opened) Destroy(part);
        _opened.Clear();
    }

    protected override void OnEnabled()
    {
        base.OnEnabled();
        if (Template == true) Template.Owner.SetActive(false);
        ShowCaption();
    }

    protected override void OnDisabled()
    {
        base.OnDisabled();
        Close();
    }

    private Rect? Root => NearestCanvas.Live()?.Root.Rect;

    private void Fill(Rect list, Toggle original)
    {
        var height = original.Rect.Height;
        // The copy's row stands where the original stands in the template.
        var content = (Rect)Find(list, Template!, original.Rect.Parent!);
        for (var i = 0; i < _options.Count; i++)
        {
            var row = original.Copy(content);
            row.Rect.SetAnchors(new Vector2(0, 1), Vector2.One);
            row.Rect.Pivot = new Vector2(0.5f, 1);
            row.Rect.AnchoredPosition = new Vector2(0, -i * height);
            row.Rect.SizeDelta = new Vector2(0, height);
            row.Owner.SetActive(true);
            if (row.GetComponentInChildren<TextGraphic>(includeInactive: true) is { } text) text.Text = _options[i];
            row.SetSilently(i == _value);
            var chosen = i;
            row.OnValueChanged.Add(_ =>
            {
                Close();
                Value = chosen;
            });
        }
        content.SetHeight(height * _options.Count);
        if (list.GetComponentInChildren<ScrollView>() is not { } view) return;
        var margins = list.Height - view.Viewport.Height;
        list.SetHeight(margins + height * MathF.Min(MostRows, _options.Count));
        view.VerticalPosition = 1 - (float)_value / Math.Max(1, _options.Count - 1);
    }

    /// <summary>The transform in a copy that stands for one in its original.</summary>
    private static Transform Find(Transform copy, Transform original, Transform wanted) =>
        ReferenceEquals(original, wanted) ? copy : Find(copy, original, wanted.Parent!).GetChild(wanted.SiblingIndex);

    private void Set(int value, bool notify)
    {
        value = Math.Clamp(value, 0, Math.Max(0, _options.Count - 1));
        var changed = _value != value;
        _value = value;
        ShowCaption();
        if (changed && notify) OnValueChanged.Invoke(value);
    }

    private void ShowCaption()
    {
        if (Caption == true) Caption.Text = _value < _options.Count ? _options[_value] : "";
    }
}
