using Engine.Tweens;
using Engine.UI;
using System.Collections;
using System.Numerics;
using TBL.ClientOnlyTable;
using GuardianRow = TBL.Guardian.Guardian;

namespace Game;

/// <summary>Cards that are dealt, and turned one by one or all at once.</summary>
public sealed partial class GuardianCardTable : UIComponent
{
    private const float SecondsBetween = 0.07f, DealSeconds = 0.25f, AloneScale = 1.4f, FewScale = 1.2f;
    private const int Few = 5, InFirstRow = 6, FramesPerSecond = 60;

    [Authored] private GuardianCard[] _cardList = [];
    [Authored] private UISound _dealSound = null!;

    /// <summary>For those that the first row does not hold.</summary>
    [Authored] private SceneObject _secondRow = null!;

    private int _count, _usualFramesPerSecond;

    public IEnumerable<GuardianCard> Cards => _cardList.Take(_count);

    /// <summary>Nobody lies face down any more; so it is, too, without cards.</summary>
    public bool IsFinished => Cards.All(static card => card.cardState == GuardianCard.CardState.Confirm);

    public bool CanSkip => Cards.Any(static card => !card.IsSkip);

    public Action? onChangeCardStateCallback { get; set; }

    /// <param name="staging">How a guardian is presented, and what it was drawn from.</param>
    public void Deal(IReadOnlyList<GuardianRow> guardians, Func<int, (GuardianGachaDirection? Direction, IReadOnlyCollection<int> Groups)> staging)
    {
        StopAllRoutines();
        _count = Math.Min(guardians.Count, _cardList.Length);
        Transform.LocalScale = Vector3.One * (_count == 1 ? AloneScale : _count <= Few ? FewScale : 1);
        _secondRow.Show(_count > InFirstRow);
        for (var i = 0; i < _cardList.Length; i++)
        {
            var card = _cardList[i];
            card.Show(i < _count);
            if (i >= _count) continue;
            card.onChangeCardStateCallback = () => onChangeCardStateCallback?.Invoke();
            card.SetData(guardians[i], staging(i).Direction, staging(i).Groups);
            card.Transform.LocalScale = Vector3.Zero;
        }
        StartRoutine(Appear());
        onChangeCardStateCallback?.Invoke();
    }

    public void Skip()
    {
        foreach (var card in Cards) card.Skip();
    }

    /// <summary>Cards turn smoothly, however few pictures the player chose for the rest.</summary>
    protected override void OnEnabled()
    {
        base.OnEnabled();
        (_usualFramesPerSecond, Clock.TargetFrameRate) = (Clock.TargetFrameRate, FramesPerSecond);
    }

    /// <summary>Whoever was hidden while they were dealt finds them all there.</summary>
    protected override void OnDisabled()
    {
        base.OnDisabled();
        Clock.TargetFrameRate = _usualFramesPerSecond;
        foreach (var card in Cards) card.Transform.LocalScale = Vector3.One;
    }

    private IEnumerator Appear()
    {
        foreach (var card in Cards)
        {
            _dealSound.PlaySound();
            var tween = TweenScale.Begin(card.Owner, DealSeconds, Vector3.One);
            tween.Ease = Ease.OutBack;
            yield return Wait.RealSeconds(SecondsBetween);
        }
    }
}
