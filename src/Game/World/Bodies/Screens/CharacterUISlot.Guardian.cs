using DB.game;

namespace Game;

public sealed partial class CharacterUISlot
{
    private readonly List<SkinnedMeshRenderer> _guardianRenderers = [];
    private Guardian? _guardian;

    /// <summary>Shows the character's guardian beside it; none lets the present one go.</summary>
    public void InitGuardian(eCharacterClassType classType, t_guardian? equippedGuardian)
    {
        ReleaseGuardian();
        if (equippedGuardian is null || Body is not { } body || body == null) return;
        _guardian = GuardianCreateHelper.CreateGuardian(
            body, classType, equippedGuardian.id, equippedGuardian.level, equippedGuardian.passive_level, eObjectLayer.UIModel);
    }

    private void ReleaseGuardian()
    {
        if (_guardian) _guardian.Release(false);
        _guardian = null;
    }

    /// <summary>Lights the guardian as the body is lit.</summary>
    private void UpdateGuardian()
    {
        if (_guardian == null) return;
        _guardianRenderers.Clear();
        _guardian.Owner.GetComponentsInChildren(_guardianRenderers);
        foreach (var renderer in _guardianRenderers)
            foreach (var material in renderer.Materials) ScreenLight.Shine(material);
    }
}
