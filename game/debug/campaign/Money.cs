public readonly record struct Money(decimal Gold, decimal Crystals)
{
    public static Money operator +(Money a, Money b) => new(a.Gold + b.Gold, a.Crystals + b.Crystals);

    public static Money operator -(Money a, Money b) => new(a.Gold - b.Gold, a.Crystals - b.Crystals);

    public static Money operator *(Money money, decimal factor) => new(money.Gold * factor, money.Crystals * factor);

    public static Money operator /(Money money, decimal divisor) => new(money.Gold / divisor, money.Crystals / divisor);
}
