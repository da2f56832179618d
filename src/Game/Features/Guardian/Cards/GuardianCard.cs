using Engine.Tweens;
using Engine.UI;
using System.Collections;
using System.Numerics;
using TBL.ClientOnlyTable;
using UIExtension;
using GuardianRow = TBL.Guardian.Guardian;

namespace Game;

/// <summary>A guardian that lies face down. When it is turned, a roulette may keep the player waiting before he sees who it is.</summary>
public sealed partial class GuardianCard : UIComponent
{
    private const float FlipSeconds = 0.14f, WaitsPerLevel = 0.25f;

    [Authored] private SceneObject _back = null!;
    [Authored] private SceneObject _front = null!;
    [Authored] private Button _imgTouch = null!;
    [Authored] private GuardianGachaSlot _guardianSlot = null!;
    [Authored] private GuardianRoulette _guardianRoulette = null!;
    [Authored] private TextGraphic _txtName = null!;
    [Authored] private UISound _flipSound = null!;

    /// <summary>What shines on the back and, once turned, behind the card: one for each level of quality.</summary>
    [Authored] private SceneObject[] _promises = [];
    [Authored] private SceneObject[] _lights = [];

    private bool _hasRoulette, _isSkipped;

    public enum CardState
    {
        None = 0,
        Back = 1,
        Opening = 2,
        Confirm = 3,
    }

    public CardState cardState { get; private set; }

    public int qualityLevel { get; private set; }

    /// <summary>The player need not wait for it any more, or it will be there in a moment.</summary>
    public bool IsSkip => _isSkipped || cardState == CardState.Confirm;

    public Action? onChangeCardStateCallback { get; set; }

    /// <param name="staging">None shows the guardian plainly.</param>
    /// <param name="groups">What it was drawn from; nothing for no roulette.</param>
    public void SetData(GuardianRow guardian, GuardianGachaDirection? staging, IReadOnlyCollection<int> groups)
    {
        StopAllRoutines();
        qualityLevel = staging?.CalculateQaulityLevel(guardian.Quality) ?? 0;
        var roulette = groups.Count > 0 ? staging?.FindValidComposeRoulette(qualityLevel) : null;
        (_hasRoulette, _isSkipped, cardState) = (roulette is not null, false, CardState.Back);
        if (roulette is not null) _guardianRoulette.Init(RouletteStrip.Of(guardian, roulette, groups, staging!.GuardianDirection == eGuardianDirectionType.Compose));
        _guardianRoulette.Show(_hasRoulette);
        _guardianSlot.SetData(guardian);
        _guardianSlot.Show(!_hasRoulette);
        (_txtName.Text, _txtName.Color) = (TextExtension.GetText(guardian.Name), guardian.NameColor);
        _txtName.Show(false);
        for (var i = 0; i < _promises.Length; i++) _promises[i].Show(i == qualityLevel);
        foreach (var light in _lights) light.Show(false);
        _back.Transform.LocalScale = Vector3.One;
        _back.Show(true);
        _front.Show(false);
    }

    public void OpenCard()
    {
        if (cardState != CardState.Back) return;
        SetCardState(CardState.Opening);
        StartRoutine(Turn());
    }

    public void Skip()
    {
        if (IsSkip) return;
        _isSkipped = true;
        if (cardState == CardState.Back) OpenCard();
        else if (_guardianRoulette.playRoulette) _guardianRoulette.Skip();
    }

    protected override void OnCreated() => _imgTouch.OnClick.Set(OpenCard);

    /// <summary>What was being shown when something covered the card is over.</summary>
    protected override void OnEnabled()
    {
        if (cardState != CardState.Opening) return;
        _back.Show(false);
        _front.Transform.LocalScale = Vector3.One;
        _front.Show(true);
        Reveal();
    }

    private IEnumerator Turn()
    {
        _flipSound.PlaySound();
        TweenScale.Begin(_back, FlipSeconds, new Vector3(0.01f, 1, 1));
        yield return Wait.RealSeconds(FlipSeconds);
        _back.Show(false);
        _front.Transform.LocalScale = new Vector3(0.01f, 1, 1);
        _front.Show(true);
        TweenScale.Begin(_front, FlipSeconds, Vector3.One);
        if (_hasRoulette && !_isSkipped)
        {
            _guardianRoulette.Play(qualityLevel * WaitsPerLevel);
            yield return Wait.While(() => _guardianRoulette.playRoulette);
        }
        Reveal();
    }

    private void Reveal()
    {
        _guardianRoulette.Stop();
        _guardianRoulette.Show(false);
        _guardianSlot.Show(true);
        _txtName.Show(true);
        _lights.ElementAtOrDefault(qualityLevel).Show(true);
        SetCardState(CardState.Confirm);
    }

    private void SetCardState(CardState state)
    {
        cardState = state;
        onChangeCardStateCallback?.Invoke();
    }
}
