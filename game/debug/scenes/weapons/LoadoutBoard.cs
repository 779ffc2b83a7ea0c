/// <summary>All items for a battle as cards on two pages, the five turret slots, and the other settings of the battle.</summary>
public sealed partial class LoadoutBoard : Component
{
    private static readonly TextStyle s_name = Theme.Strong with { Size = 17 };

    private readonly List<Action> _refreshes = [];
    private int _slot;                      // Slot that the next click fills.
    private int _gunLevel;

    private static ProgressManager Progress => ProgressManager.Instance;

    public void Choose(ShopWeapon form)
    {
        Loadout.EquipTurret(form, _slot);
        _slot = (_slot + 1) % Loadout.Slots;
        Refresh();
    }

    protected override void OnFirstFrame()
    {
        _gunLevel = Progress.GetMainGunLevel();
        this.Panel(Theme.Veil).Fill();
        this.Label("Loadout", Theme.Title).At(Side.TopLeft, 40, 30, 300, 70);
        this.Label("A click equips. The wheel sets levels and numbers.", Theme.Body, Side.Right).At(Side.TopRight, 40, 30, 700, 70);
        Stack families = this.Row(8).Fill(40, 120, 40, 270);
        Stack abilities = this.Column(8).Fill(40, 120, 40, 270);
        AddTabs(families, abilities);
        AddAbilities(abilities);
        foreach (ShopWeapon family in ProgressManager.Weapons)
        {
            Stack column = families.Column(8).Sized(grow: 1);
            foreach (ShopWeapon form in TurretRange.FormsOf(family.Id))
                AddCard(column, form);
        }

        Stack bar = this.Row().Wide(Side.Bottom, 40, 190, 40, 40);
        for (int slot = 0; slot < Loadout.Slots; slot++)
            AddSlot(bar, slot);
        AddNumber(bar, "Main gun", () => _gunLevel, level => _gunLevel = level);
        AddNumber(bar, "Wave", Progress.GetCurrentWave, Progress.SetCurrentWave);
        bar.Button("Battle", () => Battles.Start(Progress.GetCurrentWave(), _gunLevel).Forget()).Sized(grow: 1.5f).WithKey(Key.Enter);
        Refresh();
    }

    private void AddTabs(Stack turrets, Stack abilities)
    {
        Stack tabs = this.Row(4).At(Side.Top, 0, 36, 640, 60);
        tabs.Pad = new Vector2(6);
        tabs.Object.Add(new Image { Box = Theme.Plate });
        tabs.Object.Add(new ToggleGroup());
        tabs.Tab("Turrets", isOn: true).Sized(grow: 1).Changed += turrets.Object.SetActive;
        tabs.Tab("Skills and troops").Sized(grow: 1).Changed += abilities.Object.SetActive;
        abilities.Object.SetActive(false);
    }

    private void AddCard(Stack column, ShopWeapon form)
    {
        Button card = AddButton(column, () => Choose(form)).Named(form.ItemName);
        card.Picture(form.GunSprite!).Fill(4, 24, 4, 46);
        card.Label(form.ItemName, s_name, Side.Middle).Wide(Side.Bottom, 14, 26, 4, 4).SmallestSize = 12;
        Label level = card.Label("", Theme.Caption).At(Side.TopLeft, 12, 8, 100, 26);
        AddWheel(card, () => Math.Max(1, form.WeaponLevel()), value => Loadout.SetLevel(form.Id, value));
        _refreshes.Add(() =>
        {
            level.Text = $"Level {Math.Max(1, form.WeaponLevel())}";
            card.Card = Enumerable.Range(0, Loadout.Slots).Select(Loadout.InSlot).Contains(form) ? Theme.ChosenCard : Theme.Card;
        });
    }

    /// <summary>Selects the slot. A click on the selected slot empties it.</summary>
    private void AddSlot(Stack bar, int slot)
    {
        Button card = AddButton(bar, () =>
        {
            if (_slot == slot)
                Progress.SetEquippedGunInSlot(slot, -1);
            _slot = slot;
            Refresh();
        });
        Label name = card.Label("", Theme.Strong with { Size = 22 }, Side.Middle).Fill(8, 8, 8, 8);
        _refreshes.Add(() =>
        {
            name.Text = $"<color=#A3B6D3>Slot {slot + 1}</color>\n{Loadout.InSlot(slot)?.ItemName ?? "empty"}";
            card.Card = _slot == slot ? Theme.ChosenCard : Theme.Card;
        });
    }

    private void AddNumber(Stack bar, string name, Func<int> get, Action<int> set)
    {
        Image plate = bar.Panel(Theme.Plate).Sized(grow: 0.8f);
        plate.CatchesPointer = true;
        plate.Label(name, Theme.Body, Side.Middle).Wide(Side.Top, 36, 30, 8, 8).SmallestSize = 14;
        Label number = plate.Label("", Theme.Title, Side.Middle).Wide(Side.Bottom, 44, 70);
        AddWheel(plate, get, set);
        _refreshes.Add(() => number.Text = $"{get()}");
    }

    private void AddWheel(Component part, Func<int> get, Action<int> set) => part.Object.Add(new Wheel(steps =>
    {
        set(Math.Max(1, get() + steps));
        Refresh();
    }));

    private void Refresh() => _refreshes.ForEach(refresh => refresh());

    private static Button AddButton(Stack parent, Action action) => parent.Group("Card").Sized(grow: 1).Add(new Button { Action = action, Card = Theme.Card });

    private sealed class Wheel(Action<int> turn) : Component, IWheel
    {
        public void OnWheel(PointerEvent pointer) => turn((int)pointer.Wheel);
    }
}
