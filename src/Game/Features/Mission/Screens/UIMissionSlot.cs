using DB;
using Engine.UI;
using TBL.RewardTable;
using UIExtension;

namespace Game;

/// <summary>A mission in a list: what it asks for, how far it is, what it gives, and the button that leads to it or takes its reward.</summary>
public abstract partial class UIMissionSlot : Component
{
    private const int Progress = 46000090, Unknown = 46000516, NothingKnown = 46000515, NotHere = 9000500;

    [Authored] private Button _missionChangeBtn = null!;
    [Authored] private TextGraphic _categoryNameText = null!;
    [Authored] private TextGraphic _missionDescText = null!;
    [Authored] private Slider _missionCountSlider = null!;
    [Authored] private TextGraphic _missionCountText = null!;
    [Authored] private RewardItemSlot[] _rewardItemSlots = [];
    [Authored] private Button _missionBtn = null!;
    [Authored] private ButtonLook _missionBtnImg = null!;
    [Authored] private TextGraphic _missionBtnText = null!;

    /// <summary>The place of the mission in the records, or −1.</summary>
    protected int _missionIndex = -1;

    /// <summary>It has come as far as it has to.</summary>
    protected bool _isCompleted;

    /// <summary>Asks the page to offer another mission for a price.</summary>
    protected Action<int, eCostType, int>? _onClickChangeCallBack;

    /// <summary>Asks the page to show a text about the mission.</summary>
    protected Action<int>? _openMissionDescpopup;

    protected static DB.game.t_mission_info Missions => RecordHost.Player.mission_info;

    protected override void OnCreated()
    {
        _missionChangeBtn.OnClick.Set(_OnClickMissionChangeBtn);
        _missionBtn.OnClick.Set(_OnClickMissionBtn);
    }

    protected abstract void _OnClickMissionChangeBtn();

    protected abstract void _OnClickMissionBtn();

    protected void _SetCategoryName(int nameId_) => _categoryNameText.SetText(nameId_);

    /// <param name="description">Without one nothing is known of the mission.</param>
    protected void _SetMission(int? description, int rewardId_, int currentCount_, int requireCount_)
    {
        _missionDescText.Text = TextExtension.GetText(description ?? Unknown, requireCount_);
        _rewardItemSlots.Show(FixedReward.Map_.GetValueOrDefault(rewardId_)?.Parts(RecordHost.Player.class_type, RewardKind.Cost, RewardKind.Item, RewardKind.ClassItem, RewardKind.Title, RewardKind.Experience) ?? []);
        var ratio = requireCount_ > 0 ? (float)currentCount_ / requireCount_ : 0;
        _missionCountSlider.Value = ratio;
        _missionCountText.Text = TextExtension.GetText(Progress, (int)(ratio * 100), currentCount_, requireCount_);
        _isCompleted = requireCount_ > 0 && currentCount_ >= requireCount_;
    }

    protected void _ShowChange(bool isShown) => _missionChangeBtn.Show(isShown);

    /// <param name="text">None hides the button.</param>
    protected void _SetMissionBtn(int text, ButtonKind kind, bool isUsable = true)
    {
        _missionBtn.Show(text > 0);
        _missionBtn.Interactable = isUsable;
        _missionBtnImg.Kind = kind;
        _missionBtnText.SetText(text);
    }

    /// <summary>Takes the player to where the mission can be done, or tells how.</summary>
    protected void _Action(eMissionObjectType missionObjectiveType_, int[] argument_, int worldMapID_, int SpecialNodeID_, int Contests_, int WordID_)
    {
        var isHunt = missionObjectiveType_ == eMissionObjectType.Mission_Monster_ID_Kill_Quantity;
        if (!isHunt && Contests_ > 0) Main.Instance.ContentsLink(Contests_, -1);
        else if (!isHunt && worldMapID_ < 1) _openMissionDescpopup?.Invoke(WordID_ < 1 ? NothingKnown : WordID_);
        else if (!Global.GameManager.IngameSetting.World.IsZone) Global.UIManager.OpenMsgPopup(NotHere);
        else if (isHunt && argument_ is [>= 0 and var monster, ..]) Global.AutoMoveManager.SetAutoMoveToMonster(monster, worldMapID_, null);
        else MissionWay.SetOut(worldMapID_, isHunt ? -1 : SpecialNodeID_);
    }

    /// <summary>Takes the reward, and shows it.</summary>
    protected static Task<bool> _RequestReceiveReward(eMissionType type, int mission, int shownMission, Action taken) =>
        Requests.Ask(server => server.RewardMission(type, mission, 0), reply =>
        {
            taken();
            Global.UIManager.OpenUI<UIQuestCompletePopup>(false)?.Init(type, shownMission, 0, reply.out_reward_info);
        });
}
