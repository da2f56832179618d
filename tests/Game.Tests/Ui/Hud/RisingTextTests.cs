/*
 * Feeds damage, healing, buffs and words to the text effect widget and checks which texts appear,
 * for how long, and that their widgets are used again. Own and Crab are the two fighters most
 * tests work with. Shown lists the texts that are active at the moment, so a finished one drops
 * out as soon as its object is switched off.
 */
using System.Numerics;
using Game.Tests.World.Commanders;
using MultiGame;

namespace Game.Tests.Ui.Hud;

/// <summary>Numbers and words that rise from characters.</summary>
public sealed class RisingTextTests : FightHost
{
    private static TextEffectManagerWidget Texts => Part<TextEffectManagerWidget>(eHUDName.TextEffect);

    private static TextEffectWidget[] Shown =>
        [.. Texts.Owner.GetComponentsInChildren<TextEffectWidget>().Where(text => text.Owner.Active)];

    [Fact]
    public void Damage_is_told_to_whom_it_concerns_without_fractions()
    {
        var other = Meadow.Enter<Monster>(Meadow.MonsterOf(2001, new Vector3(2, 0, 3)));
        // Neither side of this hit is the player's own character, and the next hit has no attacker
        // at all, so both stay untold.
        Texts.AddNormalDamageText(other, Crab, false, 77);
        Texts.AddNormalDamageText(null, Crab, false, 78);
        Assert.Empty(Shown);
        Texts.AddNormalDamageText(Own, Crab, false, 12.9f);
        Texts.AddNormalDamageText(Crab, Own, false, 33);
        Texts.AddNormalDamageText(Crab, Own, true, 12345);
        // 12.9 becomes 12: the fraction is cut off, not rounded. 12345 stands without a separator.
        // Hits dealt, hits taken and hits with the flag set each have a colour of their own.
        Assert.Equal(["12", "33", "12345"], Shown.Select(text => text.Text));
        Assert.Equal(3, Shown.Select(text => text.TextColor).Distinct().Count());
    }

    [Fact]
    public void Each_element_that_hurts_has_a_number_of_its_own()
    {
        Texts.AddPropertyDamageText(Own, Crab, 0, 5, 3);
        // The amount of 0 brings no text, so three amounts give two numbers.
        Assert.Equal(["5", "3"], Shown.Select(text => text.Text));
    }

    [Fact]
    public void Texts_end_with_their_time_or_their_character_and_are_used_again()
    {
        Texts.AddNormalDamageText(Own, Crab, false, 1);
        var first = Assert.Single(Shown);
        Frames(30);
        Assert.Same(first, Assert.Single(Shown));
        // After 30 frames the text was still the same widget; after 90 in all it must be gone.
        Frames(60);
        Assert.Empty(Shown);

        Global.RecycleManager.Preload(null);
        for (var i = 0; i < 5; i++) Texts.AddNormalDamageText(Own, Crab, false, i);
        // Texts follow their character: once it is switched off, one frame ends all five, long
        // before their time.
        Crab.Owner.SetActive(false);
        Frames(1);
        Assert.Empty(Shown);
        Texts.AddHealText(null, Own, 9);
        Texts.ClearAll();
        // ClearAll works at once, with no frame in between.
        Assert.Empty(Shown);
    }

    [Fact]
    public void A_buff_may_say_something_as_it_begins()
    {
        // The buff is added twice as new, yet its message may appear only once.
        for (var i = 0; i < 2; i++)
        {
            var info = BuffInfoHelper.Create(Crab, 1)!;
            (info.message, info.caster, info.activeBuffInfo) = ("Dizzy", Own, new ActiveBuffInfo { type = eActiveBuffType.Stun });
            Crab.Battle.AddBuff(info, isNew: true);
        }
        Assert.Equal("Dizzy", Assert.Single(Shown).Text);
    }

    [Fact]
    public void Words_behind_the_camera_are_not_shown()
    {
        var behind = Meadow.Enter<Monster>(Meadow.MonsterOf(2001, new Vector3(0, 0, -14)));
        Texts.AddCrowdControlResistance(behind, true);
        Texts.AddAttackEvasionText(behind);
        Assert.Empty(Shown);
        // The same call for the crab in view does show its word, so it was the place behind the
        // camera that kept the others back.
        Texts.AddCrowdControlResistance(Crab, true);
        Assert.Equal("Immune", Assert.Single(Shown).Text);
    }

    [Fact]
    public void Texts_that_wait_for_each_other_come_one_by_one()
    {
        for (var i = 0; i < 3; i++) Texts.AddTextEffect(Crab.TF, TextEffectType.Buff, $"{i}", Color.White, 0, useQueue: true);
        // Queued texts wait for the next frame. The first then comes alone, and ten frames later
        // there is still just one.
        Assert.Empty(Shown);
        Frames(1);
        Assert.Equal("0", Assert.Single(Shown).Text);
        Frames(10);
        Assert.Single(Shown);
    }

    /// <summary>Whatever a fight shows is shown with what is there already.</summary>
    [Fact]
    public void A_fight_allocates_nothing_once_it_goes()
    {
        Own.SetTargetCharacter(Crab, false, false);
        // Four rounds first let the pools and buffers grow to the size a fight needs, so that the
        // fifth measures only what comes with each further round.
        for (var i = 0; i < 4; i++) Fight();
        var before = GC.GetAllocatedBytesForCurrentThread();
        Fight();
        // The counter covers this thread alone. Up to 1000 bytes for the whole round of 100 ticks
        // are let pass.
        Assert.InRange(GC.GetAllocatedBytesForCurrentThread() - before, 0, 1000);

        void Fight()
        {
            for (var i = 0; i < 10; i++)
            {
                Texts.AddNormalDamageText(Own, Crab, false, 100 + i);
                Host.Tick();
            }
            // The last texts get 90 ticks to end, so each round starts with their widgets free
            // again.
            for (var i = 0; i < 90; i++) Host.Tick();
        }
    }
}
