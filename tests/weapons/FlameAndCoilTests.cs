namespace Tests.Weapons;

public sealed class FlameAndCoilTests : IDisposable
{
    private const int Flame = 4, Tesla = 7;

    private readonly HeadlessGame _game = new(BootstrapInstaller.Install);

    public FlameAndCoilTests()
    {
        _game.Scenes.Load(new SceneTemplate("Range", TurretRange.Build));
        _game.RunFrames(2);
    }

    [Theory]
    [InlineData(130, false)]
    [InlineData(210, true)]
    public void One_who_stands_40_degrees_aside_burns_in_a_wide_flame_only(float width, bool burns)
    {
        var gun = (FlameThrower1)Add(Flame);
        gun.normalFlameWidth = width;
        Dummy(10);
        Enemy aside = Dummy(15.3f, 12.9f);
        _game.Run(1);
        Assert.Equal(burns, aside.Lost() > 0);
    }

    [Fact]
    public void A_flame_dies_down_with_its_roar_when_the_weapons_are_switched_off()
    {
        var gun = (FlameThrower1)Add(Flame);
        Enemy enemy = Dummy(10);
        _game.Run(1);
        Assert.Equal(1, _game.Voices.PlayingCount);

        EventManager.WeaponsDisabler.Activate();
        float lost = enemy.Lost();
        _game.Run(0.5f);
        Assert.Equal((lost, false, 0), (enemy.Lost(), gun.flames[0].IsPlaying, _game.Voices.PlayingCount));
    }

    [Theory]
    [InlineData(Flame)]
    [InlineData(Tesla)]
    public void Flames_and_lightning_reach_the_carrier_of_a_shield(int family)
    {
        Add(family).damage = 5000;
        Enemy giant = TurretRange.AddDummy(Battlefield.At(-18, 0), Giants.ShieldGiant);
        Shield shield = giant.Object.GetInChildren<Shield>()!;
        _game.Run(1.6f);
        Assert.Equal((true, true), (giant.Lost() > 0, shield.IsAlive));
    }

    [Theory]
    [InlineData(10, false, 1)]
    [InlineData(20, false, 0)]
    [InlineData(10, true, 0)]
    public void A_chain_leaps_only_to_a_near_one_from_one_who_is_still_there_and_never_back(float apart, bool firstGoes, int secondHits)
    {
        Gun gun = Add(Tesla, form: 1);
        Enemy first = Dummy(20), second = Dummy(20, apart);
        _game.Run(1.48f);
        if (firstGoes)
            first.Object.Destroy();
        _game.Run(0.4f);
        Assert.Equal((1, secondHits, false), (Hits(first), Hits(second), gun.shooting));

        int Hits(Enemy enemy) => (int)MathF.Round(enemy.Lost() / gun.damage);
    }

    [Theory]
    [InlineData(0, false, 1.2f)]
    [InlineData(0, true, 1.2f)]         // its watch has asked for a second shot by then
    [InlineData(2, false, 0.1f)]
    public void A_tap_breaks_off_the_charge_and_a_cancel_ends_its_hum(int form, bool isRampage, float tapAt)
    {
        Gun gun = Add(Tesla, form);
        if (isRampage)
            gun.OnRampage(10);
        Enemy enemy = Dummy(10);
        _game.Run(tapAt);

        gun.mySlot!.Press();
        _game.RunFrames();
        gun.mySlot.Press();
        _game.Run(0.85f);
        Assert.Equal((0, 0), (enemy.Lost(), _game.Voices.PlayingCount));
        _game.Run(2.5f);
        Assert.True(enemy.Lost() > 0);
    }

    public void Dispose() => _game.Dispose();

    private static Enemy Dummy(float ahead, float aside = 0) => TurretRange.AddDummy(Battlefield.At(-ahead, aside));

    private Gun Add(int family, int form = 0)
    {
        Gun gun = TurretRange.AddTurret(TurretRange.FormsOf(family)[form], Battlefield.At(0, 0));
        _game.RunFrames(3);
        return gun;
    }
}
