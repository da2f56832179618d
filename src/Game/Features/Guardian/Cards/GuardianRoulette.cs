/*
 * Turns an endless list of guardians until the first of them stands still. Init hands over the
 * guardians and puts the list at its beginning; Play then picks a random deceleration, works out
 * the whole distance and sets the starting time. From then on OnFrame shifts the list's content,
 * at even speed first and along a curve for the last stretch. Both the end of that curve and Skip
 * go through OnFinished, which clears the state and calls back, while Stop clears it silently.
 */
using Engine.UI;
using Maths;
using TBL.Guardian;
using GuardianRow = TBL.Guardian.Guardian;

namespace Game;

/// <summary>Guardians that turn past, ever more slowly, until the right one stands still.</summary>
public sealed partial class GuardianRoulette : UIComponent
{
    /// <summary>A picture that took longer must not throw the wheel past its end.</summary>
    private const float LongestStep = 0.033f;

    [Authored] private ListView _scrollView = null!;
    [Authored] private RouletteSetting _rouletteSetting = null!;
    [Authored] private AudioSource _soundRoulettePlay = null!;

    private List<GuardianRow> _guardianList = [];
    private RouletteSetting.DecelerationSetting? _slowingDown;
    private double _rouletteStartTime;
    /// <summary>
    /// Distances in the units of itemHeight: _way is the whole, _moved what is done of it. _lastWay
    /// stays 0 until the slowing stretch begins, then keeps its length.
    /// </summary>
    private float _way, _moved, _lastWay, _lastMoved, _progress;

    /// <summary>Nobody is to see the end before it turns.</summary>
    private int Beginning => _guardianList.Count > 1 ? 1 : 0;

    /// <summary>It turns, or is about to.</summary>
    public bool playRoulette => _slowingDown is not null;

    public Action? onRouletteFinishCallback { get; set; }

    /// <param name="guardians">The first one is where it stops.</param>
    public void Init(List<GuardianRow> guardians)
    {
        Stop();
        _guardianList = guardians;
        // The count of -1 leaves the list without an end, since OnGetItemByIndex wraps the index
        // round.
        if (_scrollView.IsInitialised) _scrollView.RefreshShown();
        else _scrollView.Init(-1, OnGetItemByIndex);
        _scrollView.MoveTo(Beginning);
    }

    /// <param name="delay">Seconds before it begins to turn.</param>
    public void Play(float delay)
    {
        Stop();
        if (_rouletteSetting.settings.Count == 0) return;
        _slowingDown = _rouletteSetting.settings[Dice.Range(0, _rouletteSetting.settings.Count)];
        var round = _rouletteSetting.itemHeight * _guardianList.Count;
        // Whole rounds, less the item it starts on, so that it ends on the first guardian. With 6
        // guardians, itemHeight 100 and totalHeight 2000, a round is 600 and three fit: 1800 - 100
        // = 1700. That is 17 items on from index 1, and 18 % 6 = 0.
        _way = round * Math.Max(1, (int)(_rouletteSetting.totalHeight / round)) - Beginning * _rouletteSetting.itemHeight;
        _rouletteStartTime = Clock.RealTime + delay;
    }

    /// <summary>Ends it without telling anybody.</summary>
    public void Stop()
    {
        _slowingDown = null;
        _way = _moved = _lastWay = _lastMoved = _progress = 0;
    }

    public void Skip()
    {
        OnFinished();
        _scrollView.MoveTo(0);
    }

    protected override void OnFrame()
    {
        if (_slowingDown is not { } end || Clock.RealTime < _rouletteStartTime) return;
        var step = Math.Min(Clock.UnscaledDelta, LongestStep);
        var remaining = _way - _moved;
        float move;
        if (_lastWay > 0 || remaining <= end.remainHeight)
        {
            if (_lastWay == 0) _lastWay = remaining;
            // A duration shorter than the step counts as one step, so the stretch then ends within
            // this frame.
            _progress += step / Math.Max(end.duration, step);
            // The curve gives the distance since slowing began, so the move is the difference from
            // the frame before: over 300, going from 0.5 to 0.8 moves 240 - 150 = 90.
            var reached = end.animCurve.At(_progress) * _lastWay;
            (move, _lastMoved) = (reached - _lastMoved, reached);
        }
        else
        {
            move = _rouletteSetting.speedPerSceond * step;
        }
        _moved += move;
        var content = _scrollView.ScrollView.Content;
        content.AnchoredPosition = content.AnchoredPosition with { Y = content.AnchoredPosition.Y - move };
        if (_progress >= 1) OnFinished();
    }

    private void OnFinished()
    {
        // State is cleared first, so a callback that calls Play does not have its new run wiped.
        Stop();
        onRouletteFinishCallback?.Invoke();
    }

    private ListItem? OnGetItemByIndex(ListView list, int index)
    {
        if (index < 0 || _guardianList.Count == 0) return null;
        var item = list.NewItem(list.Templates[0].Name);
        item?.GetComponent<GuardianGachaSlot>()?.SetData(_guardianList[index % _guardianList.Count]);
        // Init stops the wheel before it fills the list, so those items make no sound.
        if (playRoulette) Global.SoundManager.UIFXPlay(_soundRoulettePlay);
        return item;
    }
}
