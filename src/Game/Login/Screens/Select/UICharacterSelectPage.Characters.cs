/*
 * Fills the row of character slots from the account's lists and keeps the chosen character on the
 * stage. RequestCharacterInfo loads the lists, SetCharacterSelectButtons spreads them over the
 * slots, and FillSlot stages the one whose class equals curr_class_type. Later taps come through
 * the action set in ShowSlot to OnChangeCharacter, which clears the stage before
 * ImplChangeCharacter spawns the next body. Slots without a character lead to the creation screen
 * instead.
 */
using DB.game;
using MultiGame;
using OutGame;
using TBL.PathInfoTable;
using TBL.PlayerCreateTable;
using PlayerClass = TBL.PlayerTable.Character;

namespace Game;

public sealed partial class UICharacterSelectPage
{
    private ActorObject? _actorObject;

    /// <summary>The class of the character that is shown; it outlives visits to other screens.</summary>
    private eCharacterClassType curr_class_type;

    /// <summary>True while the shown character is being replaced.</summary>
    public bool IsChangeCharacterProcessing { get; private set; }

    private static CharacterList? Characters => Global.DataManager.CharacterList;

    /// <summary>Fetches the characters and shows the one played last. Without any the player makes one first.</summary>
    public async Task RequestCharacterInfo()
    {
        // Stops on a failed request, and also when the page was destroyed during the wait.
        if (await Global.LoginManager.RequestCharacterInfo(0) != eLoginResult.Success || this == null) return;
        if (Characters is not { characterList.Count: > 0 })
        {
            OnCreateCharacter();
            return;
        }
        SetCharacterSelectButtons();
        StartRoutine(Appear());
    }

    /// <summary>First the characters, then room for as many more as there are classes.</summary>
    public void SetCharacterSelectButtons()
    {
        // Needs a loaded character list; RequestCharacterInfo makes sure of it before calling.
        var characters = Characters!.characterList;
        // The last played character counts only while no class is remembered. If its uid is not in
        // the list, the class stays None.
        if (curr_class_type == eCharacterClassType.None && Global.DataManager.last_selected_character_uid is { Value: not 0 } last)
            curr_class_type = characters.Find(character => character.character_uid == last)?.class_type ?? eCharacterClassType.None;
        // Hides everything first, because ShowSlot shows only the places in use and leftovers
        // would stay visible.
        foreach (var slot in CharacterSelectToggles) slot.Object.Show(false);
        CharacterSelectToggleSpaces.Show(false);

        var taken = Math.Min(characters.Count, CharacterSelectToggles.Count);
        for (var i = 0; i < taken; i++) FillSlot(i, characters[i]);
        // With 2 characters, 5 open classes and 4 toggles, slots 0 and 1 are filled and 2 and 3
        // are free. If the characters already reach the number of open classes, no free slot
        // follows.
        var open = Math.Min(PlayerCreate.Array_.Count(row => row.SlotOpen), CharacterSelectToggles.Count);
        for (var i = taken; i < open; i++) FreeSlot(i);
    }

    /// <summary>Puts a slot's character on the stage.</summary>
    public void ImplChangeCharacter(CharacterSelectToggle slot)
    {
        IsChangeCharacterProcessing = true;
        if (slot.t_character is not null) Global.DataManager.InitGameDataTables(slot.t_character.character_uid);
        try
        {
            _actorObject = Spawn(slot);
        }
        finally
        {
            // Runs even if Spawn throws, so the page is not left blocked or covered by the loading
            // picture; the exception still skips the steps below.
            IsChangeCharacterProcessing = false;
            Loadingimg.Show(false);
            Global.UIManager.OnLoadingProgress(false, eWorldType.NONE);
        }
        _actorObject._animationModule.Live()?.SetAnimatorTrigger(CharacterAnimatorHash.SelectIdle);
        // The first gesture after a change waits the longest interval.
        nextPeaceIdleTime = Clock.GameTime + peaceIdleMaxInterval;
        if (_playerSlot) _playerSlot.SetActorObject(slot.Characterid, _actorObject);
        // Set only after a successful spawn, since OnChangeCharacter uses it to ignore a tap on
        // the class already shown.
        curr_class_type = slot.Characterid;
        ShowGuardian(slot, _actorObject);
        ShowEnterButton(slot);
    }

    /// <summary>A slot was tapped, or gave way to another.</summary>
    public void OnChangeCharacter(bool isOn, CharacterSelectToggle slot)
    {
        // The slot's display follows each change, even when the body on the stage stays as it is.
        SetCharacterDisplay(isOn, slot);
        if (!isOn || IsChangeCharacterProcessing || slot.Characterid == curr_class_type) return;
        if (_playerSlot) _playerSlot.DestroyGuardian();
        // ImplChangeCharacter only overwrites _actorObject, so the old body has to go before it or
        // nothing would refer to it any more.
        DestroyActor();
        Loadingimg.Show(true);
        ImplChangeCharacter(slot);
    }

    private static ActorObject Spawn(CharacterSelectToggle slot)
    {
        var row = PlayerClass.Array_.First(row => row.ClassType == slot.Characterid);
        var appearance = new CharacterAppearanceInfo(slot.Characterid, slot.equipment, slot.costume, slot.customizing);
        var path = CharacterPath.Find(row.Resource_Path_ID);
        var actor = Global.CharacterManager.SpawnActorObject(
            -1, eObjectType.PLAYER, eObjectLayer.UIModel, row.Resource_Path_ID, appearance, path?.PreviewControllerPath, useOptimize: false, partsLoadAsync: true);
        // Throws instead of returning null, which lets ImplChangeCharacter use the result
        // unchecked.
        return actor ? actor : throw new InvalidOperationException("GetCharacterObject Fail");
    }

    private void FillSlot(int index, t_character character)
    {
        var (slot, uid, list) = (ShowSlot(index), character.character_uid, Characters!);
        slot.Characterid = character.class_type;
        slot.t_character = character;
        // The lists are matched by character uid; a missing row gives null here and for
        // customizing, an empty list for equipment and costume, and an empty name.
        slot.t_battle_power = list.battlePowerList.Find(row => row.character_uid == uid);
        slot.equipment = list.equipmentList.FindAll(row => row.character_uid == uid);
        slot.costume = list.costumeEquipmentList.FindAll(row => row.character_uid == uid);
        slot.customizing = list.customizingList.Find(row => row.character_uid == uid);
        slot.name = list.characterNameList.Find(row => row.character_uid == uid)?.name ?? "";
        if (slot.toggle.toggle.Live() is not { } toggle) return;
        toggle.Group = CharacterSelectToggleGroup;
        var isCurrent = slot.Characterid == curr_class_type;
        Utility.IsOnForce(toggle, isCurrent);
        // Called directly because OnChangeCharacter returns early when the slot's class equals
        // curr_class_type, which is the case here.
        if (isCurrent) ImplChangeCharacter(slot);
    }

    private void FreeSlot(int index)
    {
        var slot = ShowSlot(index);
        slot.Characterid = eCharacterClassType.None;
        (slot.t_character, slot.t_battle_power, slot.customizing) = (null, null, null);
        // FillSlot stored lists built by FindAll, so clearing them leaves the account's own lists
        // untouched.
        slot.equipment.Clear();
        slot.costume.Clear();
        slot.name = "";
        // Outside the group, a free slot takes no part in the choice among characters.
        if (slot.toggle.toggle) slot.toggle.toggle.Group = null;
        slot.CharSelectType = CharacterSelectToggle.SelectType._NONE;
    }

    private CharacterSelectToggle ShowSlot(int index)
    {
        var slot = CharacterSelectToggles[index];
        slot.Object.Show(true);
        // Spaces lie between slots: slot 0 has none, and slot 3 shows space 2.
        if (index > 0 && index <= CharacterSelectToggleSpaces.Count) CharacterSelectToggleSpaces[index - 1].SetActive(true);
        // A slot keeps its action, while what stands in it changes.
        slot.toggle.Set(isOn =>
        {
            // For a free slot the on or off state does not matter; either opens creation.
            if (slot.t_character is null) OnCreateCharacter();
            else OnChangeCharacter(isOn, slot);
        });
        return slot;
    }

    private void ShowGuardian(CharacterSelectToggle slot, ActorObject owner)
    {
        // A slot without a character searches with the default uid, and no guardian is made unless
        // a row matches.
        var uid = slot.t_character?.character_uid ?? default;
        if (_playerSlot && Characters?.guardianList.Find(row => row.character_uid == uid) is { } guardian)
            _playerSlot.CreateGuardian(owner, slot.Characterid, guardian.id, guardian.level, guardian.passive_level);
    }

    private void DestroyActor()
    {
        if (_actorObject) Global.ObjectManager.Destroy(_actorObject, true);
        // Cleared so that OnFrame and OnRotateDrag do nothing while the stage is empty.
        _actorObject = null;
    }
}
