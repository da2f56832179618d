using Engine.UI;
using TBL.Costume;
using UIExtension;

namespace Game;

/// <summary>A group of steps of the ladder of styles.</summary>
public sealed partial class UIDictionaryCostumeTab : UIComponent
{
    [Authored] private QXToggle costumeTabToggle = null!;

    /// <summary>All its steps are taken.</summary>
    [Authored] private SceneObject _acquiredObj = null!;

    /// <summary>The first step of the group.</summary>
    private StyleLevelInfo _styleLevelInfo = null!;

    /// <param name="toggleListenerAction_">Hears the group when the player chooses it.</param>
    public void SetData(StyleLevelInfo styleLevelInfo_, int currentStyleGroup_, int currentStyleLevel_, int currentStylePoint_, Action<int> toggleListenerAction_)
    {
        _styleLevelInfo = styleLevelInfo_;
        costumeTabToggle.SetText(TextExtension.GetText(styleLevelInfo_.GroupName));
        costumeTabToggle.OnValueChanged.Set(isOn =>
        {
            if (isOn) toggleListenerAction_(_styleLevelInfo.StyleGroup);
        });
        if (currentStyleGroup_ == styleLevelInfo_.StyleGroup) SetToggle();
        SetNotiObj(currentStyleLevel_, currentStylePoint_);
    }

    public void SetToggle() => costumeTabToggle.SetForced(true);

    public void SetNotiObj(int currentStyleLevel_, int currentSylePoint_)
    {
        costumeTabToggle.SetNotify(currentStyleLevel_ < _styleLevelInfo.StyleLevel && currentSylePoint_ >= _styleLevelInfo.MinExp);
        _acquiredObj.Show(StyleRules.After(currentStyleLevel_) is { } next && _styleLevelInfo.StyleGroup < next.StyleGroup);
    }
}
