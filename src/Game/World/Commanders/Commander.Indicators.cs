/*
 * Shows and hides the ground marks of a skill. PlayIndicator leads to Play, at once or at the end
 * of the frame; Play picks the table rows, ShowIndicator places and shapes one mark for each, and
 * Show sets its times and starts it. The marks come from RecycleManager and can pass to another
 * caster, so the list of shown marks is trusted only together with IsOwn.
 */
using System.Collections;
using System.Numerics;
using TBL.Skill;

namespace Game;

// The marks on the ground that warn of a skill.
public partial class Commander
{
    private const float SecondsToShow = 0.3f;

    /// <summary>
    /// Entries stay after a mark has run out; the list is emptied only by the next Play or
    /// StopIndicator.
    /// </summary>
    private readonly List<TimedIndicator> _skillIndicators = [];
    /// <summary>
    /// Tells a waiting PlayLater whether it may still show its marks.
    /// </summary>
    private bool _isPlayingIndicator;

    public void PlayIndicator(Skill skill, bool useDelay, bool useOverlap)
    {
        // The player's setting governs only the own character's marks; those of others appear
        // regardless.
        if (IsMyPlayerCommander() && Global.EnvironmentSettingManager.GetGamePlay(EnvironmentSettingManager.GamePlay.SkillIndicator) != 1) return;
        if (useDelay) StartRoutine(PlayLater(skill));
        else Play(skill);
    }

    public bool IsPlayingIndicator() => _skillIndicators.Exists(IsOwn);

    /// <param name="onlyWarnings">Leaves the marks of what has come already, such as a fire that still burns.</param>
    public void StopIndicator(bool onlyWarnings = false)
    {
        foreach (var mark in _skillIndicators)
            if (IsOwn(mark) && (!onlyWarnings || mark.IsWarning)) mark.OnHide();
        // Marks spared as no warnings leave the list too, so a later call does not reach them.
        _skillIndicators.Clear();
        _isPlayingIndicator = false;
    }

    private bool IsOwn(TimedIndicator mark) => mark && mark.isPlaying && mark.Caster == this;

    private IEnumerator PlayLater(Skill skill)
    {
        _isPlayingIndicator = true;
        yield return Wait.EndOfFrame;
        // StopIndicator may have run during the wait and cleared the flag; then nothing appears.
        if (_isPlayingIndicator) Play(skill);
    }

    private void Play(Skill skill)
    {
        if (skill.Info._tbleIndicator is not { } own) return;
        _skillIndicators.Clear();
        // A group below 1 means the row stands alone. Otherwise all rows with the same number
        // appear together: three rows of group 4 make three marks.
        if (own.Indicator_GroupID < 1) ShowIndicator(own);
        else
            foreach (var row in Indicator.Array_)
                if (row.Indicator_GroupID == own.Indicator_GroupID) ShowIndicator(row);
        _isPlayingIndicator = false;
    }

    private void ShowIndicator(Indicator row)
    {
        // The mark lies at the target unless the row says Self or there is no target. Offset and
        // rotation below follow the character's own facing in either case.
        var center = row.OutputType != eOutputType.Self && targetCharacter ? targetCharacter.TF.Position : TF.Position;
        // Turns the offset from the character's space into the world's: width 1 and depth 2 give
        // (1, 0, 2) unturned, and (-1, 0, -2) after half a turn.
        var offset = Vector3.Transform(new Vector3(row.OffsetWidthRatio, 0, row.OffsetDepthRatio), TF.WorldRotation);
        var rotation = TF.WorldRotation * Rotation.FromEuler(0, row.OffsetRotate);
        if (Global.RecycleManager.GetInstance(row.EffectResourcePath, center + offset, rotation, null, activate: true) is not { } mark)
        {
            Log.Error($"Indicator Resource[ {row.EffectResourcePath} ] Create Failed!!");
            return;
        }
        // The row's collider type must agree with the component on the resource, as only a
        // matching pair is shaped and started. Cone and sphere double the width, so 3 becomes a
        // Scale of 6, while a box takes depth as Scale and width as it is.
        switch (row.ColliderType)
        {
            case eSimpleColliderType.Cone when mark.GetComponent<ArcIndicator>() is { } arc:
                (arc.Scale, arc.Angle) = (row.WidthRatio * 2, row.AngleRatio);
                Show(arc, row);
                break;
            case eSimpleColliderType.Sphere when mark.GetComponent<CircleIndicator>() is { } circle:
                (circle.Scale, circle.Angle) = (row.WidthRatio * 2, 360);
                Show(circle, row);
                break;
            case eSimpleColliderType.Box when mark.GetComponent<LineIndicator>() is { } line:
                (line.Scale, line.Width) = (row.DepthRatio, row.WidthRatio);
                Show(line, row);
                break;
        }
    }

    private void Show(TimedIndicator indicator, Indicator row)
    {
        _skillIndicators.Add(indicator);
        // IsOwn compares this caster, so it must be set for the mark to be found and stopped
        // later.
        indicator.Caster = this;
        indicator.showTime = SecondsToShow;
        indicator.delayTime = row.IndicatorDelayTime;
        indicator.progressTime = row.IndicatorProgressTime;
        indicator.lifeTime = row.IndicatorLifeTime;
        // Comes last, so that a recycled mark starts with this row's times and not those of its
        // former use.
        indicator.OnShow();
    }
}
