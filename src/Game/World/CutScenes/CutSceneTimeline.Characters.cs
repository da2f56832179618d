using System.Collections;

namespace Game;

// Those who are in the world meanwhile, and must not stand in the picture.
public sealed partial class CutSceneTimeline
{
    private static readonly List<Renderer> s_renderers = [];

    /// <summary>What a cut scene has hidden. Parts of bodies that were not seen before stay so.</summary>
    private static readonly HashSet<Renderer> s_hidden = [];

    private static List<Commander> Everybody => Level.Instance.Live()?.CommanderMgr.Live()?.GetCommanders() ?? [];

    public static void ShowAllCommanders(bool bShow) => ShowCommanders(bShow, skipBoss: false, skipPlayer: false);

    public static void ShowCommanders(bool show, bool skipBoss, bool skipPlayer)
    {
        if (show)
        {
            foreach (var renderer in s_hidden)
                if (renderer) renderer.Enabled = true;
            s_hidden.Clear();
            return;
        }
        foreach (var character in Everybody)
        {
            if (!character || skipBoss && character.IsBoss || skipPlayer && character is Player) continue;
            Hide(character.Owner);
            if (character is Player player && player.Guardian.Live() is { } guardian) Hide(guardian.Owner);
        }
    }

    /// <summary>Waits, and hides everybody who comes meanwhile.</summary>
    public static IEnumerator WaitForSeconds(float waitTime)
    {
        for (var left = waitTime; left >= 0; left -= Clock.Delta)
        {
            ShowAllCommanders(false);
            yield return null;
        }
    }

    /// <summary>The same until an animator has played its present state.</summary>
    public static IEnumerator WaitForAnimation(Animator animator)
    {
        do
        {
            ShowAllCommanders(false);
            yield return null;
        } while (animator && animator.CurrentState().NormalizedTime < 1);
    }

    /// <summary>Leaves bodies alone that do not know the trigger.</summary>
    public static void SetAnimatorTrigger(Animator animator, int triggerHash, bool enable)
    {
        if (!Knows(animator, triggerHash, ParameterKind.Trigger)) return;
        if (enable) animator.SetTrigger(triggerHash);
        else animator.ResetTrigger(triggerHash);
    }

    public static void SetAnimatorBool(Animator animator, int hash, bool enable)
    {
        if (Knows(animator, hash, ParameterKind.Bool)) animator.SetBool(hash, enable);
    }

    private static bool Knows(Animator animator, int hash, ParameterKind kind)
    {
        foreach (var parameter in animator.Parameters)
            if (parameter.NameHash == hash) return parameter.Kind == kind;
        return false;
    }

    private static void Hide(SceneObject body)
    {
        body.GetComponentsInChildren(s_renderers, includeInactive: true);
        foreach (var renderer in s_renderers)
        {
            if (!renderer.Enabled) continue;
            renderer.Enabled = false;
            s_hidden.Add(renderer);
        }
        s_renderers.Clear();
    }
}
