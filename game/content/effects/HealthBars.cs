public static class HealthBars
{
    public static Template Unit => Template.Of("health-bar/unit", o => o.Add(new HealthBarBillboard()));
}
