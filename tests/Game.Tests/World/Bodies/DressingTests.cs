/*
 * Dresses whole bodies and checks which part meshes hang on them, during and after loading. A look
 * made from equipment and costumes goes in through Enter or SetParts, the parts load at once or
 * over several frames, and IsChangeSkin stays true until the change is done. Bare models are kept
 * for the next body when one is destroyed, so several tests also check what is left on a model or
 * in the scene.
 */
namespace Game.Tests.World.Bodies;

public class DressingTests : BodyHost
{
    [Fact]
    public void A_body_wears_its_items_on_its_own_bones()
    {
        var body = Enter(Look(Wear(Shirt, Sword)));
        Assert.Equal(["Head", "Shirt", "Sword"], Seen(body));
        var grip = body.TF.FindBelow("Bip001 Right Grip");
        foreach (var part in body.GO.GetComponentsInChildren<SkinnedMeshRenderer>())
        {
            // A skinned part must be bound to this body's skeleton; bones of its own would leave
            // it standing still while the body moves.
            Assert.Contains(grip, part.Bones);
            Assert.Equal((int)eObjectLayer.Friend, part.Owner.Layer);
            Assert.Equal(new Color(1, 128 / 255f, 0), part.Material!.GetColor("_SkinColor"));
        }
        Assert.Equal([100, 0], body.GO.GetComponentsInChildren<SkinnedMeshRenderer>().Single(part => part.Mesh!.Name == "Head").BlendShapeWeights.ToArray());

        // The new list replaces the old one as a whole: shirt and sword go, while the head, which
        // is no item, stays.
        body.UpdateEquipItemList(Wear(Coat));
        FramesUntil(() => !body.IsChangeSkin);
        Assert.Equal(["Coat", "Head"], Seen(body));
    }

    [Fact]
    public void What_a_hidden_body_puts_on_moves_with_it_once_it_is_shown()
    {
        var body = Enter(Look(Wear(Shirt, Sword)), overFrames: true);
        body.GO.SetActive(false);
        // Loading has to finish although the body is inactive, and the parts must still be bound
        // to its bones.
        FramesUntil(() => !body.IsChangeSkin);
        body.GO.SetActive(true);
        Assert.Equal(["Head", "Shirt", "Sword"], Seen(body));
        var grip = body.TF.FindBelow("Bip001 Right Grip");
        Assert.All(body.GO.GetComponentsInChildren<SkinnedMeshRenderer>(), part => Assert.Contains(grip, part.Bones));
        body.VisibleSkin(false);
        Assert.All(body.GO.GetComponentsInChildren<SkinnedMeshRenderer>(), static part => Assert.False(part.Enabled));
    }

    [Fact]
    public void A_body_is_first_seen_with_everything_on_and_stays_seen_while_it_changes()
    {
        var body = Enter(Look(Wear(Sword, Shirt)), overFrames: true);
        // Waits for the moment when one part has arrived and others are still loading. Seen counts
        // a part whose renderer is disabled, which is why Enabled is checked separately.
        FramesUntil(() => Seen(body).Any());
        var sword = body.GO.GetComponentInChildren<SkinnedMeshRenderer>()!;
        Assert.Equal(("Sword", true, false), (sword.Mesh!.Name, body.IsChangeSkin, sword.Enabled));
        // Whoever shows it now does not show a part of it.
        body.VisibleSkin(true);
        Assert.False(sword.Enabled);
        // The sword is inactive while the rest loads, so the loop below watches only the other
        // parts. When the change ends, its renderer must be enabled all the same, as the check on
        // all renderers shows once it is active again.
        sword.Owner.SetActive(false);
        for (; body.IsChangeSkin; Frames(1)) Assert.DoesNotContain(body.GO.GetComponentsInChildren<SkinnedMeshRenderer>(), static part => part.Enabled);
        sword.Owner.SetActive(true);
        Assert.Equal(["Head", "Shirt", "Sword"], Seen(body));
        Assert.All(body.GO.GetComponentsInChildren<Renderer>(), static part => Assert.True(part.Enabled));

        body.UpdateEquipItemList(Wear(Coat));
        // A body already shown keeps its renderers enabled throughout a change, unlike one being
        // dressed for the first time.
        for (; body.IsChangeSkin; Frames(1)) Assert.All(body.GO.GetComponentsInChildren<SkinnedMeshRenderer>(), static part => Assert.True(part.Enabled));
        Assert.Equal(["Coat", "Head"], Seen(body));
    }

    [Fact]
    public void Costumes_are_worn_instead_of_what_they_cover_or_hang_where_they_belong()
    {
        var body = Enter(Look(Wear(Shirt), Cover(Gala, Lantern)));
        // The costume's coat takes the place of the shirt. The lantern is missing here because it
        // has a plain MeshRenderer, not a skinned one.
        Assert.Equal(["Coat", "Head"], Seen(body));
        var lantern = body.GO.GetComponentInChildren<MeshRenderer>()!;
        Assert.Same(body.FindTransformAnchor(eTransformAnchorType.Backpack), lantern.Transform.Parent);
        // Rules out that the anchor lookup merely fell back to the body's root, which would
        // satisfy the check above.
        Assert.NotSame(body.TF, lantern.Transform.Parent);
    }

    [Fact]
    public void Changes_follow_each_other_when_they_are_asked_for_at_once()
    {
        var body = Enter(Look(Wear(Shirt, Sword)), overFrames: true);
        var dressed = 0;
        body.LodaedPartCallBack += () => dressed++;
        Assert.Empty(Seen(body));
        // Asked for while the first look is still loading. Both requests raise the callback, so
        // the count reaches 2, and the later look is the one that remains.
        body.SetParts(Look(Wear(Coat)), (int)eObjectLayer.Friend);
        FramesUntil(() => dressed == 2);
        Assert.Equal(["Coat", "Head"], Seen(body));
        body.SetParts(null, (int)eObjectLayer.Friend);
        // Taking everything off needs no loading: the third callback has come and the change is
        // over without a frame in between.
        Assert.Equal((3, false), (dressed, body.IsChangeSkin));
        Assert.Empty(Seen(body));
    }

    [Theory]
    [InlineData(0)]
    [InlineData(1)]
    [InlineData(2)]
    [InlineData(4)]
    public void A_body_that_goes_while_its_parts_load_leaves_nothing_behind(int frames)
    {
        Frames(2);
        Logged.Clear();
        var before = Everything();
        var body = Enter(Look(Wear(Shirt, Sword)), overFrames: true);
        Frames(frames);
        // Even frame counts destroy at once, the odd one takes the deferred way, so both ways meet
        // loads in progress.
        Global.ObjectManager.Destroy(body, bInstantly: frames % 2 == 0);
        // Loads begun for the destroyed body still have to come back; only then can it be seen
        // whether they left something.
        FramesUntil(() => Global.ResourceManager.GetMAX_CONCURRENT_ASSET_ASYNC_LOADING() == 0);
        Frames(2);
        // The bare model waits for the next body of its kind.
        var next = Enter(null);
        Assert.Empty(Seen(next));
        Global.ObjectManager.Destroy(next, bInstantly: true);
        Frames(2);
        // Exactly one model may remain, kept for reuse. A second body that had not taken the kept
        // model, or a part that arrived late, would raise the count.
        Assert.Equal(before + ModelSize(), Everything());
        Assert.DoesNotContain(Logged, line => line.Kind is LogKind.Error or LogKind.Exception);

        static int Everything() => Scenes.FindComponents<Transform>(includeInactive: true).Count;

        static int ModelSize() => Global.CharacterManager.LoadResource(1, "")!.GetComponentsInChildren<Transform>(includeInactive: true).Count;
    }

    [Fact]
    public void What_could_not_be_loaded_is_tried_again()
    {
        var body = Enter(Look(Wear(Shirt)));
        var parts = body._partsModule!;
        Assert.False(parts.SetCharacterPartSync(body, "body", "Models/Tin_Lost", null, 0));
        // Asking twice shows that the first failure is not remembered as a success. The shirt
        // stays on, since a failed load must not empty the slot.
        Assert.False(parts.SetCharacterPartSync(body, "body", "Models/Tin_Lost", null, 0));
        Assert.Equal(["Head", "Shirt"], Seen(body));
        Assert.True(parts.SetCharacterPartSync(body, "BODY", "Models/Tin_Coat", null, 0));
        Assert.Equal(["Coat", "Head"], Seen(body));
        // Setting a part ignores the case of its name, but removing does not: "body" leaves the
        // coat on and only "Body" takes it off.
        parts.RemoveParts("body");
        Assert.Equal(["Coat", "Head"], Seen(body));
        parts.RemoveParts("Body");
        Assert.Equal(["Head"], Seen(body));
    }

    [Theory]
    [InlineData(false)]
    [InlineData(true)]
    public void A_model_serves_again_only_while_it_is_whole(bool breaks)
    {
        var body = Enter(null);
        var model = body.GO.GetComponentInChildren<Animator>()!.Owner;
        var horn = new SceneObject("Horn", model.Transform).AddComponent<BrokenObject>();
        body.CollectBroken();
        // Collecting detaches the horn from the model and reattaching puts it back, so neither
        // counts as breaking it.
        Assert.Null(horn.Transform.Parent);
        body.ReattachBroken();
        if (breaks) Assert.Same(horn.Transform, body.DoBroken("Horn"));
        Assert.Null(body.DoBroken("Tail"));
        Global.ObjectManager.Destroy(body, bInstantly: true);
        Frames(1);
        // The cast to bool tells whether the object still exists. A model that lost its horn is
        // destroyed with the body, and the horn goes too; a whole one is kept.
        Assert.Equal(!breaks, (bool)model);
        Assert.Equal(!breaks, (bool)horn);
    }

    [Fact]
    public void A_weapon_glows_as_far_as_it_is_enchanted()
    {
        var equipment = Wear(Sword);
        var body = Enter(Look(equipment));
        var shown = new List<string>();
        foreach (short level in (ReadOnlySpan<short>)[2, 3, 5, 6, 9, 10])
        {
            equipment[0].enchant_level = level;
            // The item is changed in place, so the look must read the equipment again before the
            // parts are set from it.
            body.appearInfo!.UpdateData(equipment);
            body.SetPartsSync(body.appearInfo, (int)eObjectLayer.Friend);
            shown.Add(string.Join(' ', body.GO.GetComponentsInChildren<RecycleObject>().Select(effect => effect.Name)));
        }
        // Glow covers levels 3 to 5 and Blaze 6 to 9; outside these there is none. Joining the
        // names also shows that the step from 5 to 6 replaces Glow instead of adding to it.
        Assert.Equal(["", "Glow", "Glow", "Blaze", "Blaze", ""], shown);
    }
}
