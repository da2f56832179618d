using Engine.UI;

namespace Game;

/// <summary>Lets code switch the toggles of a group off, yet switches the last one on again, so that one always is.</summary>
[Waiting("For screens; none needs it yet.")]
public sealed partial class ToggleGroupHelper : UIComponent
{
    private ToggleGroup? m_Group;

    /// <summary>Waits for the first frame, because the toggles join their group only when they wake.</summary>
    protected override void OnStarted()
    {
        m_Group = GetComponent<ToggleGroup>();
        if (m_Group == null || m_Group.AllowOff) return;
        m_Group.AllowOff = true;
        foreach (var member in m_Group.Members) member.OnValueChanged.Add(isOn => KeepOne(member, isOn));
    }

    private void KeepOne(Toggle member, bool isOn)
    {
        if (!isOn && m_Group && !m_Group.AnyOn) member.IsOn = true;
    }
}
