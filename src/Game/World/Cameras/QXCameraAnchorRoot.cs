using System.Numerics;

namespace Game;

/// <summary>Where cameras look at a body: its own place and the weighted middle of the anchors below it.</summary>
public partial class QXCameraAnchorRoot : Component
{
    private const float AnchorsSmoothTime = 0.05f;

    private readonly List<QXCameraAnchor> _qxCameraAnchors = [];
    private Vector3 _anchorsAvg;
    private Vector3 _anchorsVelo;

    public delegate void AddAnchorCallback(QXCameraAnchorRoot rootAnchor, QXCameraAnchor newAnchor);

    public AddAnchorCallback? OnAddAncherCallback;

    public IReadOnlyList<QXCameraAnchor> qxCameraAnchors => _qxCameraAnchors;

    public void Add(QXCameraAnchor addAnchor)
    {
        if (_qxCameraAnchors.Contains(addAnchor)) return;
        _qxCameraAnchors.Add(addAnchor);
        OnAddAncherCallback?.Invoke(this, addAnchor);
        CalculateFocusRatio();
    }

    public void Remove(QXCameraAnchor removeAnchor)
    {
        if (_qxCameraAnchors.Remove(removeAnchor)) CalculateFocusRatio();
    }

    /// <summary>Gives every anchor its share of the whole.</summary>
    public void CalculateFocusRatio()
    {
        var sum = 0f;
        foreach (var anchor in _qxCameraAnchors) sum += anchor.defaultFocusValue;
        foreach (var anchor in _qxCameraAnchors) anchor.defaultFocusRatioValue = anchor.defaultFocusValue / (sum == 0 ? 1 : sum);
    }

    public Vector3 GetRootPosition() => Transform.Position;

    /// <summary>The middle of the anchors as an offset from here, which follows them softly.</summary>
    /// <param name="anchorUpdate">False keeps it as it is.</param>
    public Vector3 UpdateAnchor(float deltaTime, bool anchorUpdate, QXAnchorWeight[]? weightArray = null)
    {
        if (anchorUpdate)
            _anchorsAvg = Damp.To(_anchorsAvg, UpdateAverage(deltaTime, weightArray), ref _anchorsVelo, AnchorsSmoothTime, deltaTime);
        return _anchorsAvg;
    }

    public Vector3 UpdateAverage(float deltaTime, QXAnchorWeight[]? weightArray = null)
    {
        var middle = Vector3.Zero;
        var sum = 0f;
        foreach (var anchor in _qxCameraAnchors)
        {
            var weight = anchor.UpdateAnchor(deltaTime) * FactorOf(anchor, weightArray);
            middle += weight * anchor.GetPosition();
            sum += weight;
        }
        return sum > 0.01f ? middle / sum : middle;
    }

    public Vector3 GetAnchorPosition() => _anchorsAvg;

    /// <summary>Draws the cameras' look to one anchor for a while.</summary>
    /// <param name="focusRatio">What share it gets, 0 to 1; the others keep theirs of the rest.</param>
    /// <param name="moveTime">Seconds for going there.</param>
    /// <param name="focusTime">Seconds for staying; −1 stays for good.</param>
    public void FocusAnchor(string anchorName, float focusRatio, float moveTime, float focusTime)
    {
        focusRatio = Math.Clamp(focusRatio, 0, 1);
        var hash = QXCameraAnchor.HashOf(anchorName);
        var others = 0f;
        foreach (var anchor in _qxCameraAnchors)
            if (anchor.anchorNameHash != hash) others += anchor.defaultFocusRatioValue;
        foreach (var anchor in _qxCameraAnchors)
        {
            var share = anchor.anchorNameHash == hash ? focusRatio : (1 - focusRatio) * anchor.defaultFocusRatioValue / (others == 0 ? 1 : others);
            anchor.SetFocusValue(share, moveTime, focusTime);
        }
    }

    /// <summary>Lets every new movement of the body end a focus.</summary>
    public void InitAnchorRoot()
    {
        if (GetComponentInChildren<ActorObject>() is { } body) body.AnimStateChangeCallBack += OnAnimStateChange;
    }

    public void OnAnimStateChange(int stateFullHash, int stateHash, float normalizedTime)
    {
        foreach (var anchor in _qxCameraAnchors) anchor.ResetFocus();
    }

    protected override void OnCreated() => _anchorsAvg = UpdateAverage(0);

    private static float FactorOf(QXCameraAnchor anchor, QXAnchorWeight[]? weights)
    {
        foreach (var weight in weights ?? [])
            if (weight.anchorNameHash == anchor.anchorNameHash) return weight.weight;
        return 1;
    }
}
