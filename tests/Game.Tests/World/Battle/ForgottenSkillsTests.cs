/*
 * Checks what `ForgottenSkills.Follow` does when its callback reports whether skills were
 * forgotten. The test gives the character two passives through `Rows` and `UpdatePassiveStat`,
 * lets the callback shrink the passive list, and then reads the stats and the auto battle mode.
 */
using DB;
using DB.game;
using Game.Tests.Net;
using Protocol.Tests.Tables;
using TBL.PlayerPassive;

namespace Game.Tests.World.Battle;

public sealed class ForgottenSkillsTests : ChannelHost
{
    private const int Strength = 6, Dodging = 7;

    [Theory]
    [InlineData(true, 0, eAutoModeType.ManualSkill)]
    [InlineData(false, 50, eAutoModeType.AutoSkill)]
    public void A_character_loses_what_its_forgotten_skills_gave_and_keeps_what_everybody_can(bool isForgotten, float left, eAutoModeType mode)
    {
        Rows.Set<Info>(
            $"Index=1 ClassType=Varnoth PassiveID={Strength} Level=2 StatType=AttackPower StatValue=50",
            $"Index=2 ClassType=Varnoth PassiveID={Dodging} Level=1 PassiveOpenSkillType=Evade");
        var (own, player, ingame) = (OwnPlayer.Current!, RecordHost.Player, Global.GameManager.IngameSetting);
        var before = own.Stat.finalStat.GetStatValue(eStatType.AttackPower);
        player.character.class_type = eCharacterClassType.Varnoth;
        player.passiveList = [new t_passive_info { id = Strength, level = 2 }, new t_passive_info { id = Dodging, level = 1 }];
        // `before` was read ahead of this loop, so `left` is just what Strength still adds to it:
        // 50 while it is kept, 0 once it is forgotten. Dodging stays in the list, so evading holds
        // in both rows.
        foreach (var passive in player.passiveList) own.Stat.UpdatePassiveStat(player.class_type, passive.id, 0, passive.level);
        ingame.AutoBattleMode = eAutoModeType.AutoSkill;

        Assert.Equal(isForgotten, Now(ForgottenSkills.Follow(() =>
        {
            if (isForgotten) player.passiveList.RemoveAll(static passive => passive.id == Strength);
            return Task.FromResult(isForgotten);
        })));
        Assert.Equal((before + left, true, mode), (own.Stat.finalStat.GetStatValue(eStatType.AttackPower), own.Stat.EnableEvade, ingame.AutoBattleMode));
    }
}
